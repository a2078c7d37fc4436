using Google.Protobuf;
using Msg;

namespace Korvane;

/// <summary>Questions. An answer is known by its kind alone, and servers answer in turn: so of two equal questions it is for the one that was sent first.</summary>
public abstract partial class ServerLink
{
    /// <summary>So often a question is asked. A line that is lost again and again may be lost because of it.</summary>
    const int MostTimes = 3;

    /// <summary>As they were sent last, the first one first.</summary>
    readonly List<Question> _open = [];

    int _percent;

    /// <summary>
    /// Where the server keeps its answers, as it says when the player signs in: there a question that comes twice is answered as the first
    /// time, and nothing happens again. 0: it keeps none.
    /// </summary>
    protected long Memory { get; set; }

    /// <summary>
    /// Sends a request and gives its answer. If the line is lost meanwhile, that comes on the next one. Where none comes, or the server
    /// can't know whether it has heard the request, it ends, and so does whoever awaits it: a routine that holds something back meanwhile
    /// gives it free in a finally block.
    /// </summary>
    /// <param name="store">
    /// Keeps what the answer says as soon as it arrives, even if who asked is gone by then. What only he may do with it
    /// he does after the await.
    /// </param>
    /// <param name="isPatient">The answer may take as long as it likes. So the question ends with its line, and when it is asked anew.</param>
    protected async Routine<T> DoRequest<T>(IMessage request, Action<T>? store = null, bool isPatient = false)
        where T : class, IMessage, new()
    {
        if (!Connected && Memory == 0) throw new RoutineStopped();      // else the line has gone in this moment, and the next one brings the answer

        T? answer = null;
        long number = Memory == 0 ? 0 : Random.Shared.NextInt64(1, long.MaxValue);
        var question = new Question(Messages.TypeOf<T>(), Common.PackMsg(request, number), isPatient);
        question.Take = body =>
        {
            if (Read<T>(body) is not { } read) return;
            _open.Remove(question);
            try
            {
                store?.Invoke(read);
            }
            finally
            {
                answer = read;
            }
        };
        if (isPatient) _open.RemoveAll(open => open.Answer == question.Answer);
        Ask(question);
        await Wait.Until(() => !_open.Contains(question));
        return answer ?? throw new RoutineStopped();
    }

    /// <summary>Asks on the new line what is still open, and ends when that is answered: what the answers change must not be renewed before.</summary>
    protected async Routine AskAgain()
    {
        var lost = _open.FindAll(question => question.Line != _line);
        foreach (var question in lost)
            if (question.Memory != Memory || question.Times == MostTimes) _open.Remove(question);
            else Ask(question);
        await Wait.Until(() => !lost.Exists(_open.Contains));
    }

    /// <summary>Nobody is to wait for the next line.</summary>
    protected void GiveUp() => _open.Clear();

    void Ask(Question question)
    {
        (question.Line, question.Memory, question.Due) = (_line, Memory, Time.Real + AnswerPatience);
        question.Times++;
        _open.Remove(question);
        _open.Add(question);
        Send(question.Body);
    }

    /// <summary>Only who remembers a question may hear it twice.</summary>
    void LeaveLine()
    {
        (_line, Memory) = (null, 0);
        _open.RemoveAll(question => question.IsPatient || question.Memory == 0);
    }

    /// <summary>A server that keeps an answer to itself is given up.</summary>
    void HeedPatience()
    {
        if (_open.Count == 0) return;
        if (_percent != Percent)
        {
            _percent = Percent;
            foreach (var question in _open) question.Due = Time.Real + AnswerPatience;      // something large is on its way
        }
        if (_open.Exists(question => question.Line == _line && !question.IsPatient && Time.Real > question.Due)) Disconnect();
    }

    bool TakeAnswer(MsgType type, byte[] body)
    {
        if (_open.Find(question => question.Answer == type && question.Line == _line) is not { } question) return false;
        question.Take(body);
        return true;
    }

    /// <summary>An answer that cannot be read comes again on a new connection, if at all.</summary>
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

    sealed class Question(MsgType answer, byte[] body, bool isPatient)
    {
        public MsgType Answer => answer;
        public byte[] Body => body;
        public bool IsPatient => isPatient;
        public Action<byte[]> Take { get; set; } = _ => { };

        /// <summary>On which it was asked last.</summary>
        public TCPClientEx? Line { get; set; }

        public long Memory { get; set; }
        public double Due { get; set; }
        public int Times { get; set; }
    }
}
