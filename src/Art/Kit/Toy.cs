namespace Art;

/// <summary>A model that can be shown by its class name. Writing the class is all the registration there is.</summary>
public abstract class Toy
{
    /// <summary>Whose colours it wears. Most toys do not mind.</summary>
    public Team Team { get; set; }

    public abstract Model Make();
}
