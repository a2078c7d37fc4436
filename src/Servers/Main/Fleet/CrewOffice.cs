using Msg;

namespace Korvane;

/// <summary>The crew: cards are recruited, dismissed, and placed in formations of three rows with ten places each.</summary>
sealed class CrewOffice : Office
{
    const int Formations = 3, Places = 30, RowLength = 10, LongestName = 20;

    public CrewOffice(MainServer server) : base(server)
    {
        On<GetCrewInfoR>((me, _) => new GetCrewInfoA { Crews = { me.Crew } });
        On<RecruitCrewR>(Recruit);
        On<RecruitCrewByTokenR>(Enlist);
        On<ChangeCrewForm4ShipR>(Board);
        On<ChangeCrewFormR>((me, ask) => new ChangeCrewFormA { Ok = Place(me, ask) });
        On<ChangeCrewFormNameR>(Name);
        On<DismissOneCrewR>(DismissOne);
        On<DismissAllCrewR>(DismissAll);
        On<OpenCrewPosByGemR>(Open);
        server.OnSnapshot += (me, player) =>
        {
            player.CrewGoldFreeRemainingTime = Calendar.Until(me.FreeGoldRecruit);
            player.CrewGemFreeRemainingTime = Calendar.Until(me.FreeGemRecruit);
        };
    }

    static Config.sailor_config.Types.Record Rules => Config.sailor_config.Row;

    public static void Complete(Account me)
    {
        for (int i = 1; i <= Formations; i++)
            if (Form(me, i) == null) me.Info.CrewForms.Add(new CrewForm { Index = i, FormStr = string.Join(',', new int[Places]) });
        OpenByLevel(me);
    }

    /// <summary>Opens the places that come with the player's level; tells whether there were new ones.</summary>
    public static bool OpenByLevel(Account me)
    {
        var open = OpenPlaces(me);
        var places = Config.sailor_unlock.All.Where(place => place.PlayerLevel <= me.Info.Lv).ToLookup(place => (place.UnlockNum - 1) / RowLength);
        var now = open.Select((count, row) => Math.Max(count, places[row].Count())).ToArray();
        me.Info.CrewOpenState = string.Join(',', now);
        return !now.SequenceEqual(open);
    }

    RecruitCrewA Recruit(Account me, RecruitCrewR ask)
    {
        var kind = (RecruitKind)ask.RecruitType;
        var answer = new RecruitCrewA { Rlt = Pay(me, kind) };
        if (answer.Rlt == RecruitCrewA.Types.Rlt.Success)
        {
            for (int i = 0; i < kind.Count; i++) answer.Crews.Add(new Crew { Id = Draw(me, kind), OwnNum = 1 });
            foreach (var card in answer.Crews) Own(me, card.Id, 1);
            if (kind.IsForGold) me.Info.CrewGoldRecruitTimes += kind.Count;
            else me.Info.CrewGemRecruitTimes += kind.Count;
            Server.Done(me, DailyTasks.Recruit, kind.Count);
        }
        (answer.Gem, answer.Gold) = (me.Info.Gem, me.Info.Gold);
        answer.CrewGoldFreeRemainingTime = Calendar.Until(me.FreeGoldRecruit);
        answer.CrewGemFreeRemainingTime = Calendar.Until(me.FreeGemRecruit);
        return answer;
    }

    RecruitCrewA.Types.Rlt Pay(Account me, RecruitKind kind)
    {
        (int gold, int gem) = kind switch
        {
            RecruitKind.GoldOne => (Rules.GoldOnce, 0), RecruitKind.GoldFive => (Rules.GoldQuintic, 0),
            RecruitKind.GemOne => (0, Rules.GemOnce), RecruitKind.GemFive => (0, Rules.GemQuintic), _ => (0, 0),
        };
        if (!Enum.IsDefined(kind)) return RecruitCrewA.Types.Rlt.Other;
        if (kind == RecruitKind.GoldFree && me.FreeGoldRecruit > Calendar.Now || kind == RecruitKind.GemFree && me.FreeGemRecruit > Calendar.Now) return RecruitCrewA.Types.Rlt.ErrNotTime;
        if (me.Info.Gold < gold) return RecruitCrewA.Types.Rlt.ErrNotEnoughGold;
        if (me.Info.Gem < gem) return RecruitCrewA.Types.Rlt.ErrNotEnoughGem;
        me.Info.Gold -= gold;
        me.Info.Gem -= gem;
        if (kind == RecruitKind.GoldFree) me.FreeGoldRecruit = Calendar.Now.AddSeconds(Rules.GoldOnceFreetime);
        if (kind == RecruitKind.GemFree) me.FreeGemRecruit = Calendar.Now.AddSeconds(Rules.GemOnceFreetime);
        return RecruitCrewA.Types.Rlt.Success;
    }

    /// <summary>Throws for a card's level, then takes any card of it.</summary>
    int Draw(Account me, RecruitKind kind)
    {
        int before = kind.IsForGold ? me.Info.CrewGoldRecruitTimes : me.Info.CrewGemRecruitTimes;
        // Who comes back for single sailors is not worse off: every fifth comes with the chances of five at once.
        bool isLucky = kind.Count > 1 || (before + 1) % Recruits.Round == 0;
        var chances = (kind.IsForGold, isLucky) switch
        {
            (true, false) => Rules.GoldProbability, (true, _) => Rules.GoldQuinticProbability,
            (false, false) => Rules.GemProbability, _ => Rules.GemQuinticProbability,
        };
        // The guide puts the first two on duty, one at the guns and one at the special weapon.
        int colour = before > 0 || kind.Count > 1 ? 0 : kind.IsForGold ? 2 : 3;
        int level = Dice.Throw(chances);
        if (colour != 0) level = Math.Min(level, Recruits.GuidedLevel);
        var cards = Config.sailor.All.Where(card => card.Level == level && (colour == 0 || card.Color == colour)).ToArray();
        return Dice.Pick(cards).Id;
    }

    RecruitCrewByTokenA Enlist(Account me, RecruitCrewByTokenR ask)
    {
        var rlt = RecruitCrewByTokenA.Types.Rlt.Other;
        if (Config.sailor.Find(ask.CrewId) is { } card)
        {
            int price = Rules.SailorEnlist[card.Level];
            rlt = me.Info.CrewToken < price ? RecruitCrewByTokenA.Types.Rlt.ErrNotEnough : RecruitCrewByTokenA.Types.Rlt.Success;
            if (rlt == RecruitCrewByTokenA.Types.Rlt.Success)
            {
                me.Info.CrewToken -= price;
                Own(me, card.Id, 1);
                Server.Done(me, DailyTasks.Recruit);
            }
        }
        return new RecruitCrewByTokenA { Rlt = rlt, CrewToken = me.Info.CrewToken };
    }

    static ChangeCrewForm4ShipA Board(Account me, ChangeCrewForm4ShipR ask)
    {
        bool ok = me.Ship(ask.ShipId) != null && Form(me, ask.CrewFormIndex) != null;
        if (ok) me.Ship(ask.ShipId)!.CrewFormIndex = ask.CrewFormIndex;
        return new ChangeCrewForm4ShipA { Ok = ok };
    }

    /// <summary>A card goes where its row has an open place, and no oftener than he owns it.</summary>
    static bool Place(Account me, ChangeCrewFormR ask)
    {
        if (Form(me, ask.CrewFormIndex) is not { } form) return false;
        if (ask.CrewIndex == 0)
        {
            form.FormStr = string.Join(',', new int[Places]);
            return true;
        }
        int place = ask.CrewIndex - 1, row = place / RowLength;
        if (place is < 0 or >= Places || place % RowLength >= OpenPlaces(me)[row]) return false;
        var cards = Cards(form);
        if (ask.NewCrewId != 0)
        {
            if (Config.sailor.Find(ask.NewCrewId) is not { } card || card.Color != row + 1) return false;
            int placed = cards.Where((id, at) => at != place && id == card.Id).Count();
            if (Owned(me, card.Id) <= placed) return false;
        }
        cards[place] = ask.NewCrewId;
        form.FormStr = string.Join(',', cards);
        return true;
    }

    static ChangeCrewFormNameA Name(Account me, ChangeCrewFormNameR ask)
    {
        string name = ask.Name.Trim();
        if (Form(me, ask.CrewFormIndex) is not { } form || name.Length is 0 or > LongestName) return new ChangeCrewFormNameA();
        if (name.Any(char.IsControl)) return new ChangeCrewFormNameA { Rlt = ChangeCrewFormNameA.Types.Rlt.ErrSensitive };
        form.Name = name;
        return new ChangeCrewFormNameA { Rlt = ChangeCrewFormNameA.Types.Rlt.Success };
    }

    static DismissOneCrewA DismissOne(Account me, DismissOneCrewR ask)
    {
        if (Owned(me, ask.CrewId) < 1) return new DismissOneCrewA { Rlt = DismissOneCrewA.Types.Rlt.ErrNotEnough };
        Own(me, ask.CrewId, -1);
        var answer = new DismissOneCrewA { Rlt = DismissOneCrewA.Types.Rlt.Success, CrewToken = Rules.SailorDismiss[Config.sailor.Find(ask.CrewId)!.Level] };
        me.Info.CrewToken += answer.CrewToken;
        answer.ChangedForms.AddRange(me.Info.CrewForms.Where(form => GoHome(me, form, ask.CrewId)));
        return answer;
    }

    /// <summary>Who is on duty stays: the answer could not tell which formations have changed.</summary>
    static DismissAllCrewA DismissAll(Account me, DismissAllCrewR ask)
    {
        bool isMore = ask.Crews.GroupBy(card => card.Id).Any(card => card.Sum(part => (long)part.OwnNum) > Spare(me, card.Key));
        if (isMore || ask.Crews.Any(card => card.OwnNum < 1)) return new DismissAllCrewA { Rlt = DismissAllCrewA.Types.Rlt.ErrNotEnough };
        int tokens = 0;
        foreach (var card in ask.Crews)
        {
            Own(me, card.Id, -card.OwnNum);
            tokens += card.OwnNum * Rules.SailorDismiss[Config.sailor.Find(card.Id)!.Level];
        }
        me.Info.CrewToken += tokens;
        return new DismissAllCrewA { Rlt = DismissAllCrewA.Types.Rlt.Success, CrewToken = tokens };
    }

    /// <summary>Copies that no formation needs.</summary>
    static int Spare(Account me, int id) => Owned(me, id) - me.Info.CrewForms.Max(form => Cards(form).Count(card => card == id));

    static OpenCrewPosByGemA Open(Account me, OpenCrewPosByGemR ask)
    {
        var rlt = OpenCrewPosByGemA.Types.Rlt.Other;
        int row = (ask.Index - 1) / RowLength, place = (ask.Index - 1) % RowLength;
        var open = OpenPlaces(me);
        if (ask.Index >= 1 && Config.sailor_unlock.Find(ask.Index) is { } price && place <= open[row])
        {
            rlt = place < open[row] ? OpenCrewPosByGemA.Types.Rlt.ErrHasOpen
                : me.Info.Gem < price.GemUnlock ? OpenCrewPosByGemA.Types.Rlt.ErrGemNotEnough
                : OpenCrewPosByGemA.Types.Rlt.Success;
            if (rlt == OpenCrewPosByGemA.Types.Rlt.Success)
            {
                me.Info.Gem -= price.GemUnlock;
                open[row]++;
                me.Info.CrewOpenState = string.Join(',', open);
            }
        }
        return new OpenCrewPosByGemA { Rlt = rlt, Gem = me.Info.Gem };
    }

    /// <summary>Empties places that hold more copies of a card than he still has.</summary>
    static bool GoHome(Account me, CrewForm form, int id)
    {
        var cards = Cards(form);
        int left = Owned(me, id);
        bool isChanged = false;
        for (int place = 0; place < cards.Length; place++)
            if (cards[place] == id && left-- <= 0) (cards[place], isChanged) = (0, true);
        if (isChanged) form.FormStr = string.Join(',', cards);
        return isChanged;
    }

    public static void Own(Account me, int id, int more)
    {
        if (me.Crew.Find(card => card.Id == id) is not { } own) me.Crew.Add(own = new Crew { Id = id });
        own.OwnNum += more;
        if (own.OwnNum < 1) me.Crew.Remove(own);
    }

    static int Owned(Account me, int id) => me.Crew.Find(card => card.Id == id)?.OwnNum ?? 0;

    static CrewForm? Form(Account me, int index) => me.Info.CrewForms.FirstOrDefault(form => form.Index == index);

    static int[] Cards(CrewForm form) => [.. form.FormStr.Split(',').Select(int.Parse)];

    static int[] OpenPlaces(Account me) => me.Info.CrewOpenState == "" ? [0, 0, 0] : [.. me.Info.CrewOpenState.Split(',').Select(int.Parse)];
}
