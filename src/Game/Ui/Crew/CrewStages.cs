using static Engine.Place;

namespace Korvane;

static class CrewStages
{
    /// <summary>Every sailor, in the levels that there are; those of the lower row are on duty.</summary>
    [Template("Stages/CrewCards")]
    static Node Cards() => Stage.Flat(new Node("Cards", Fill) { new Gallery() });

    sealed class Gallery : Component
    {
        const int Columns = 12;

        protected override void OnCreated()
        {
            var sailors = CfgMgr.GetTable<Config.sailor>().Records.DistinctBy(sailor => sailor.IconName).ToList();
            for (int i = 0; i < 2 * sailors.Count; i++)
            {
                var sailor = sailors[i % sailors.Count];
                var place = new Node("Place", Spot(48 + i % Columns * 154, 120 + i / Columns * 220, 132, 158));
                Node.Add(place);
                CrewCardResourceMgr.InitCard(place, sailor.IconName, 1 + i % 6, sailor.Color, need: i >= sailors.Count);
            }
        }
    }
}
