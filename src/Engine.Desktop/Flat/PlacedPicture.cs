namespace Desktop;

/// <summary>One picture in its place on the screen.</summary>
/// <param name="Place">From the picture's pixels, y down, to those of the screen, y up.</param>
/// <param name="Size">Of what was asked for, in the picture's pixels: the part of it that is filled counts in these.</param>
/// <param name="Clip">The rectangle that it may not leave: left, bottom, right, top.</param>
/// <param name="Hole">A clear place in it, in pixels of the screen: left, bottom, right, top.</param>
/// <param name="Soft">How wide the hole's edge is.</param>
/// <param name="IsExact">Each of its pixels covers one of the screen.</param>
readonly record struct PlacedPicture(Picture Picture, uint Texture, Matrix3x2 Place, Vector2 Size, Color Tint, float Fill, FillKind FillKind, Vector4 Clip, bool IsExact, Vector4? Hole = null, float Soft = 0);
