namespace Korvane;

/// <summary>How a step of a menu's guide appears.</summary>
enum StepLook
{
    /// <summary>Somebody says something, and a tap leads on.</summary>
    Talks,

    /// <summary>One thing lies in the light, with a few words beside it.</summary>
    Points,

    /// <summary>A word above, and everything can be pressed.</summary>
    Tells,
}
