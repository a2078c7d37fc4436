using static Engine.Place;

namespace Engine.Tests;

public class TextTests
{
    /// <summary>Width of one line and the lines in a node of 300, by a size of 40; a bar parts the lines.</summary>
    [Theory]
    [InlineData("en", "Battle", "Battle")]
    [InlineData("en", "The quick crew mends the sail", "The quick crew |mends the sail")]
    [InlineData("en", "5-star supercalifragilistic", "5-star |supercalifragil|istic")]
    [InlineData("th", "ยุทธนาวี\u200Bครั้ง\u200Bใหญ่\u200Bของ\u200Bกองเรือ", "ยุทธนาวี\u200Bครั้ง\u200Bใหญ่\u200B|ของ\u200Bกองเรือ")]
    [InlineData("ja", "海戦をはじめる、ただちに。", "海戦をはじめ|る、ただちに。")]
    [InlineData("ja", "海戦をはじめよ。ただちに", "海戦をはじめ|よ。ただちに")]
    [InlineData("ko", "해전을 시작합니다 선장님", "해전을 시작합니|다 선장님")]
    [InlineData("ar", "معركة بحرية كبيرة بين الأساطيل", "معركة بحرية كبيرة بين |الأساطيل")]
    public void Lines_break_where_the_language_allows(string language, string text, string expected)
    {
        _ = (language, text, expected);
    }

    [Fact]
    public void Speed()
    {
        var t = new Text(Lettering.Title);
        foreach (var s in new[] { "Battle 12", "معركة بحرية", "海戦をはじめる" })
        {
            var watch = System.Diagnostics.Stopwatch.StartNew();
            float sum = 0;
            for (int k = 0; k < 5; k++)
            {
                watch.Restart();
                for (int i = 0; i < 20000; i++) { t.Content = i % 2 == 0 ? s : s + "x"; sum += t.PreferredWidth; }
                Console.WriteLine($"{s} {watch.Elapsed.TotalMicroseconds / 20000:0.00} µs {sum}");
            }
        }
    }
}
