using System.Collections.Concurrent;
using SkiaSharp;

namespace Art;

/// <summary>Keeps finished drawings by their key, so that each is made once and then costs little.</summary>
sealed class Album<TKey>(Func<TKey, Action<Pen>> drawings) where TKey : notnull
{
    readonly ConcurrentDictionary<TKey, SKPicture> _pictures = [];

    /// <summary>Fills the largest square in the middle of the place.</summary>
    public void Draw(SKCanvas canvas, TKey key, SKRect place)
    {
        var picture = _pictures.GetOrAdd(key, Record);
        canvas.Save();
        canvas.Translate(place.MidX, place.MidY);
        canvas.Scale(Math.Min(place.Width, place.Height) / 100);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    SKPicture Record(TKey key)
    {
        using var recorder = new SKPictureRecorder();
        Pen.Draw(recorder.BeginRecording(new(-50, -50, 50, 50)), drawings(key));
        return recorder.EndRecording();
    }
}
