using Desktop;
using Engine;

var world = new World { Failed = Console.Error.WriteLine };
world.Templates.AddFrom(typeof(Program).Assembly);
world.Scenes.Load("Stages/OpenSea");

bool picture = args is ["--picture", _];
using var window = new Window(world, "Korvane", hidden: picture);
if (picture) Png.Save(window.Picture(seconds: 8), args[1]);
else window.Run();
