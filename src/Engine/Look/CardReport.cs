namespace Engine;

/// <summary>What the system says about the graphics card that draws. Nothing or 0 is what it keeps to itself.</summary>
/// <param name="Type">The way to it, such as "OpenGL 4.6".</param>
/// <param name="Memory">In MB.</param>
public sealed record CardReport(string Name = "", string Type = "", int Memory = 0, int Id = 0, string Vendor = "", int VendorId = 0);
