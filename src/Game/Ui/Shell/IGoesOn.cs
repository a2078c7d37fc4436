namespace Korvane;

/// <summary>A screen that holds something back while a chest is opened in front of it, and goes on when that is over.</summary>
public interface IGoesOn
{
    void GoOn();
}
