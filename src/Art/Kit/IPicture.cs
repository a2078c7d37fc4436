namespace Art;

/// <summary>A picture that can be taken by its class name. Writing the class is all the registration there is.</summary>
public interface IPicture
{
    Scene Compose();
}
