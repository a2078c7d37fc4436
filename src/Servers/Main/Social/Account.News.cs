using Msg;

namespace Korvane;

sealed partial class Account
{
    /// <summary>What others did to him while he was away, the latest first.</summary>
    public List<News> News { get; set; } = [];
}

/// <summary>Something that happened, until nobody asks for it any more.</summary>
sealed class News
{
    public long Id { get; set; }
    public NoticeType Type { get; set; }
    public DateTime At { get; set; }

    /// <summary>Who did it, or what became of it.</summary>
    public List<string> What { get; set; } = [];
}
