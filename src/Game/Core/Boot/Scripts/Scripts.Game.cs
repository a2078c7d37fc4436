using Lua;

namespace Korvane;

/// <summary>What scripts can do to the game. Nodes are handed around as they are; a missing one is nil.</summary>
public sealed partial class Scripts
{
    LuaTable MakeGame()
    {
        var game = new LuaTable { ["version"] = App.Version };

        Add("log", call => Log.Info(call.GetArgument<string>(0)));
        Ask("make", call => Resources.Load(call.GetArgument<string>(0)));
        Ask("find", call => call.ArgumentCount > 1 ? NodeOf(call).Find(call.GetArgument<string>(1)) : _world.Scenes.Current?.Find(call.GetArgument<string>(0)));
        Add("add", call => NodeOf(call).Add(call.GetArgument<Node>(1)));
        Add("destroy", call => NodeOf(call).Destroy());
        Add("show", call => NodeOf(call).Active = call.GetArgument<bool>(1));
        Add("move", call => NodeOf(call).Anchored = new(call.GetArgument<float>(1), call.GetArgument<float>(2)));
        Add("write", call => Write(NodeOf(call), call.GetArgument<string>(1)));
        Add("picture", call => NodeOf(call).Get<Image>().Sprite = call.GetArgument<string>(1));
        Add("behave", call => NodeOf(call).Add(LuaMono.Make(this, call.GetArgument<LuaTable>(1))));
        return game;

        void Add(string name, Action<LuaFunctionExecutionContext> act) => game[name] = new LuaFunction(name, (call, _) =>
        {
            act(call);
            return new(call.Return());
        });

        void Ask(string name, Func<LuaFunctionExecutionContext, Node?> find) => game[name] = new LuaFunction(name, (call, _) =>
            new(call.Return(find(call) is { } node ? LuaValue.FromObject(node) : LuaValue.Nil)));
    }

    static Node NodeOf(LuaFunctionExecutionContext call) => call.GetArgument<Node>(0);

    static void Write(Node node, string text)
    {
        if (node.Find<LanguageLabel>() is { } label) label.Value = text;
        else node.Get<Text>().Content = text;
    }
}
