using Desktop;
using Engine;

var world = new World { Failed = Console.Error.WriteLine };
world.Root.Add(new Node("Camera") { new Camera() });
bool picture = args is ["--picture", _];
using var window = new Window(world, "Korvane", hidden: picture);
if (picture) Png.Save(window.Picture(), args[1]);
else window.Run();
