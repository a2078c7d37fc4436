namespace Korvane;

static class CaptainStages
{
    [Template("Stages/Captains")]
    static Node Captains() => Tavern();

    /// <summary>Somebody who has just become available shows what he can do.</summary>
    [Template("Stages/CaptainToHire")]
    static Node ToHire() => Tavern(10, () => (GameData.AllCaptains[10].IsLoked, GameData.AllCaptains[10].Pices) = (false, 3));

    [Template("Stages/CaptainLocked")]
    static Node Locked() => Tavern(15);

    [Template("Stages/CaptainComplete")]
    static Node Complete() => Tavern(1, () => GameData.AllCaptains[1].Lv = GameData.AllCaptains[1].Row().Sp1.Count - 1);

    [Template("Stages/CaptainLevelUp")]
    static Node LevelUp() => Stage.Menu(SamplePlayer.SetOut, menu =>
    {
        var panel = Resources.Load<CaptainLvUpMgr>();
        panel.Init(1, 9);
        menu.MainCanvas.Add(panel.Node);
    });

    [Template("Stages/CaptainChooser")]
    static Node Chooser()
    {
        SamplePlayer.SetOut();
        return App.Ins!.World.Templates.Make("captains")!;
    }

    /// <summary>What each of them can do, all at once.</summary>
    [Template("Stages/CaptainSkills")]
    static Node Skills() => Stage.Flat(new Node("Films", Place.Fill) { new Screening() });

    static Node Tavern(int chosen = 1, Action? set = null) => Stage.Menu(() =>
    {
        GarageStages.SetOut();
        set?.Invoke();
    }, menu => menu.Open<CaptainsSceneMgr>(tavern => tavern.OnClickItem(tavern.Items.Single(item => item.Captain.CfgId == chosen))));

    sealed class Screening : Component
    {
        protected override void OnStarted()
        {
            for (int i = 0; i < Config.captains.All.Count; i++)
            {
                var film = SkillFilm.Build($"Film{i + 1}", Place.Spot(i % 4 * 480, i / 4 * 270, 480, 270));
                Node.Add(film.Node);
                film.Open(i + 1);
            }
        }
    }
}
