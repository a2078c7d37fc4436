using System.Numerics;

namespace Art;

partial record Arm
{
    /// <param name="side">1 the right arm, -1 the left.</param>
    /// <param name="parent">Where the pivot of the body lies.</param>
    public Model Make(int side, Vector3 parent)
    {
        var flip = new Vector3(side, 1, 1);
        string name = side > 0 ? "right" : "left";
        Vector3 upper = Vector3.Normalize(Upper * flip) * Build.ArmLength, fore = Vector3.Normalize(Fore * flip) * Build.ArmLength * 0.92f;

        var arm = new Model($"{name}.arm", Lost ? Stump(side, upper) : UpperArm(side, upper)) { At = Build.Shoulder * flip - parent };
        if (Lost) return arm;
        var forearm = new Model($"{name}.forearm", Forearm(fore)) { At = upper };
        var hand = MakeHand(name, side, fore);
        hand.At = fore;
        forearm.Add(hand);
        arm.Add(forearm);
        return arm;
    }

    float AtShoulder => Build.ArmRadius * 1.25f + (Sleeve is null ? 0 : Loose.X);
    float AtElbow => Build.ArmRadius + (Sleeve is null ? 0 : Loose.Y);
    float AtWrist => Build.ArmRadius * 0.86f + (Cuff is null ? 0 : Loose.Z);

    /// <summary>Begins inside the chest, so that sleeve and shirt flow into each other.</summary>
    Shape UpperArm(int side, Vector3 upper)
    {
        var path = Curve.Smooth(Build.Sides(6), Root(side), upper * 0.1f, upper * 0.5f, upper);
        var cloth = Shape.Tube(path, t => float.Lerp(AtShoulder, AtElbow, t), Build.Sides(9)) + Shape.Ball(AtElbow * 1.03f, Build.Sides(8)).Move(upper);
        var worn = Shoulder ?? Shape.Empty;
        return cloth.Paint(Sleeve ?? Build.Skin).Finish(Sleeve is null ? Build.Flesh : Finish.Matte) + (side > 0 ? worn : worn.Mirror());
    }

    Shape Forearm(Vector3 fore)
    {
        bool rolled = Sleeve is not null && Cuff is null;
        float elbow = rolled ? Build.ArmRadius * 0.92f : AtElbow;
        var path = Curve.Smooth(Build.Sides(4), default, fore * 0.5f, fore);
        var arm = Shape.Tube(path, t => float.Lerp(elbow, AtWrist, t) + Build.ArmRadius * 0.18f * MathF.Sin(MathF.PI * t), Build.Sides(9))
            .Paint(Cuff ?? Build.Skin).Finish(Cuff is null ? Build.Flesh : Finish.Matte);
        if (rolled)
            arm += Collar((AtElbow * 0.9f, -0.012f), (AtElbow + 0.016f, 0), (AtElbow + 0.018f, 0.04f), (AtElbow * 0.9f, 0.05f)).Paint(Sleeve!.Value).Move(fore * 0.12f);
        if (Glove is { } glove)
            arm += Collar((AtWrist * 0.9f, -0.06f), (AtWrist + GloveCollar - 0.01f, -0.105f), (AtWrist + GloveCollar + 0.014f, -0.1f), (AtWrist + 0.012f, 0.02f),
                (AtWrist * 0.9f, 0.04f))
                .Paint(glove.Lighter(0.12f)).Move(fore);
        return arm;

        Shape Collar(params (float Radius, float Along)[] profile) =>
            Shape.Lathe(Build.Sides(9), profile.Select(p => new Vector2(p.Radius, p.Along)).ToArray()).Aim(fore, new(0.31f, 0.17f, 0.93f));
    }

    /// <summary>A fist bends at the wrist until it lies square to the bar that it holds.</summary>
    Model MakeHand(string name, int side, Vector3 fore)
    {
        var flip = new Vector3(side, 1, 1);
        float size = Build.HandSize;
        var bar = Grip is { } grip ? Vector3.Normalize(grip * flip) : default;
        var reach = Fingers * flip ?? fore;
        var along = Vector3.Normalize(reach - bar * Vector3.Dot(reach, bar));
        var palm = Vector3.Normalize(Palm * flip);
        if (Grip is not null)
        {
            var across = Vector3.Cross(along, bar);
            palm = Vector3.Dot(across, palm) < 0 ? -across : across;
        }

        var clay = Grip is null ? Hand.Open(Glove ?? Build.Skin, Curl) : Hand.Fist(Glove ?? Build.Skin);
        var hand = new Model($"{name}.hand", clay.Mold(Build.Cell(0.028f)).Scale(side * size, size, size).Aim(along, palm));
        if (Prop is null) return hand;
        var held = Grip is null ? along * 0.1f + palm * 0.06f : along * Hand.Grip.Y - palm * Hand.Grip.Z;
        hand.Add(new Model($"{name}.prop", Prop.Aim(Grip is null ? Vector3.UnitY : bar, Facing * flip)) { At = held * size });
        return hand;
    }

    Shape Stump(int side, Vector3 upper)
    {
        var cloth = Sleeve ?? Build.Skin;
        var sleeve = Shape.Tube(Curve.Smooth(Build.Sides(4), Root(side), upper * 0.2f, upper * 0.62f), t => AtShoulder * (1 - 0.45f * t * t), Build.Sides(9)).Paint(cloth);
        var knot = Shape.Ball(AtShoulder * 0.62f, Build.Sides(8)).Move(upper * 0.66f).Paint(cloth.Lighter(0.1f));
        return sleeve + knot + Hair.Lock(Build, cloth, AtShoulder * 0.55f, upper * 0.7f, upper * 0.95f, upper * 1.15f + new Vector3(side * 0.03f, 0, 0.03f));
    }

    static Vector3 Root(int side) => new(-side * 0.085f, 0.012f, 0);
}
