using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>Questions. An answer is known by its kind alone, so of two equal questions the newer one gets it.</summary>
public abstract partial class ServerLink
{
    readonly Dictionary<MsgType, Action<byte[]>> _questions = [];

    /// <summary>
    /// Sends a request and gives its answer. It ends with its connection, and so does whoever awaits it: a routine that
    /// holds something back meanwhile gives it free in a finally block.
    /// </summary>
    /// <param name="store">
    /// Keeps what the answer says as soon as it arrives, even if who asked is gone by then. What only he may do with it
    /// he does after the await.
    /// </param>
    /// <param name="isPatient">The answer may take as long as it likes.</param>
    protected async Routine<T> DoRequest<T>(IMessage request, Action<T>? store = null, bool isPatient = false)
        where T : class, IMessage, new()
    {
        var line = _line;
        if (!Connected) throw new RoutineStopped();

        T? answer = null;
        var type = Messages.TypeOf<T>();
        void Take(byte[] body)
        {
            var read = Read<T>(body);
            _questions.Remove(type);
            try
            {
                if (read != null) store?.Invoke(read);
            }
            finally
            {
                answer = read;
            }
        }
        Action<byte[]> take = Take;
        _questions[type] = take;
        Send(request);

        int percent = Percent;
        double due = Time.Real + AnswerPatience;
        bool IsOpen() => _line == line && _questions.GetValueOrDefault(type) == take;
        await Wait.Until(() =>
        {
            if (percent != Percent) (percent, due) = (Percent, Time.Real + AnswerPatience);      // something large is on its way
            return !IsOpen() || Time.Real > due && !isPatient;
        });

        if (answer == null && IsOpen()) Disconnect();
        return answer ?? throw new RoutineStopped();
    }

    /// <summary>After a loss.</summary>
    /// <returns>Whether one of these answers was still awaited.</returns>
    protected bool GiveUp(IEnumerable<MsgType> answers) => answers.Count(type => _questions.Remove(type)) > 0;

    bool TakeAnswer(MsgType type, byte[] body)
    {
        if (!_questions.TryGetValue(type, out var take)) return false;
        take(body);
        return true;
    }

    /// <summary>An answer that cannot be read will not come again: only a new connection helps.</summary>
    T? Read<T>(byte[] body) where T : class, IMessage, new()
    {
        try
        {
            return Common.UnpackMsg<T>(body);
        }
        catch (InvalidProtocolBufferException e)
        {
            Log.Warn($"{typeof(T).Name}: {e.Message}");
            Disconnect();
            return null;
        }
    }
}
