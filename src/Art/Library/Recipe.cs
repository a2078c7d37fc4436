namespace Art;

/// <summary>How a model is made, and how its pages follow one another if it is an effect.</summary>
public sealed record Recipe(Func<Model> Make, Film? Film = null);
