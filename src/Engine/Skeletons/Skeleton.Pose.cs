using System.Numerics;

namespace Engine;

public sealed partial class Skeleton
{
    private readonly BonePose[] poses;
    private readonly BonePose[] mixedFrom;
    private readonly Matrix3x2[] worlds;
    private readonly SlotPose[] slots;
    private readonly float[] mixedAlpha;
    private readonly int[] order;
    private readonly int[] ranks;
    private Bone[]? bones;
    private Skin? skin;
    private int skinVersion = -1;
    private float mix;
    private float mixedFor;
    private bool isPosed;

    /// <summary>Pictures that replace the figure's own, or none.</summary>
    public Skin? Skin
    {
        get => skin;
        set
        {
            skin = value;
            skinVersion = -1;
            isPosed = false;
        }
    }

    /// <summary>A bone by its name, or none. It stays the same one for as long as the figure lives.</summary>
    public Bone? FindBone(string name)
    {
        if (Data.FindBone(name) is not (>= 0 and var index))
            return null;
        bones ??= new Bone[poses.Length];
        return bones[index] ??= new(this, index);
    }

    /// <summary>Changes what a slot shows where the animation doesn't set it; a held slot stays as it is.</summary>
    public bool SetPart(string slot, string? part)
    {
        if (Data.FindSlot(slot) is not (>= 0 and var index) || slots[index].IsHeld || part is not null && FindPicture(index, part) is null)
            return false;
        slots[index].RestPart = part;
        isPosed = false;
        return true;
    }

    /// <summary>Shows a part in a slot against all animations until it is released; a slot already held keeps its part.</summary>
    public bool HoldPart(string slot, string? part)
    {
        if (Data.FindSlot(slot) is not (>= 0 and var index) || slots[index].IsHeld || part is not null && FindPicture(index, part) is null)
            return false;
        slots[index].IsHeld = true;
        Show(ref slots[index], index, part);
        isPosed = false;
        return true;
    }

    public void ReleasePart(string slot)
    {
        if (Data.FindSlot(slot) is not (>= 0 and var index))
            return;
        slots[index].IsHeld = false;
        isPosed = false;
    }

    internal ref readonly BonePose PoseOf(int bone)
    {
        Pose();
        return ref poses[bone];
    }

    internal Matrix3x2 WorldOf(int bone)
    {
        Pose();
        return worlds[bone];
    }

    /// <summary>Computes the pose, once for each change and only when it is needed.</summary>
    private void Pose()
    {
        if (isPosed && skinVersion == (skin?.Version ?? 0))
            return;
        isPosed = true;
        var moment = (float)time;
        PoseBones(moment);
        PoseSlots(moment);
        if (mixedFor < mix)
            Mix(mixedFor / mix);
        PlaceBones();
    }

    private void PoseBones(float moment)
    {
        for (var index = 0; index < poses.Length; index++)
        {
            var rest = Data.Bones[index];
            poses[index] = new() { X = rest.X, Y = rest.Y, Turn = rest.Turn, ScaleX = rest.ScaleX, ScaleY = rest.ScaleY };
        }
        if (Animation is not null)
            foreach (var keys in Animation.Bones)
                keys.Apply(ref poses[keys.Bone], moment);
    }

    private void PoseSlots(float moment)
    {
        var newSkin = skinVersion != (skin?.Version ?? 0);
        skinVersion = skin?.Version ?? 0;
        for (var index = 0; index < slots.Length; index++)
        {
            ref var slot = ref slots[index];
            slot.Alpha = Data.Slots[index].Alpha;
            slot.Colour = Color.White;
            slot.Over = -1;
            if (newSkin)
                slot.Sprite = slot.Part is null ? null : FindPicture(index, slot.Part);
        }
        var keyed = Animation is null ? [] : Animation.Slots;
        for (var index = 0; index < slots.Length; index++)
            if (!slots[index].IsHeld && !KeysPart(keyed, index))
                Show(ref slots[index], index, slots[index].RestPart);
        var reorders = false;
        foreach (var keys in keyed)
        {
            ref var slot = ref slots[keys.Slot];
            if (keys.Part is not null && !slot.IsHeld)
                Show(ref slot, keys.Slot, keys.Part.At(moment));
            if (keys.Alpha is not null)
                slot.Alpha = keys.Alpha.At(moment);
            if (keys.Colour is not null)
                slot.Colour = keys.Colour.At(moment);
            if (keys.Over is not null)
                reorders |= (slot.Over = keys.Over.At(moment)) >= 0;
        }
        Order(reorders);
    }

    private static bool KeysPart(SlotKeys[] keyed, int slot)
    {
        foreach (var keys in keyed)
            if (keys.Slot == slot)
                return keys.Part is not null;
        return false;
    }

    private void Show(ref SlotPose slot, int index, string? part)
    {
        if (slot.Part == part)
            return;
        slot.Part = part;
        slot.Sprite = part is null ? null : FindPicture(index, part);
    }

    private Sprite? FindPicture(int slot, string part) => skin?.Find(slot, part) ?? Data.DefaultSkin.Find(slot, part) ?? Data.FindPart(part);

    // A slot with an "over" slot is drawn right after it; several over the same slot keep their order.
    private void Order(bool reorders)
    {
        for (var index = 0; index < slots.Length; index++)
        {
            var over = slots[index].Over;
            var rank = over < 0 ? index * (slots.Length + 1) : over * (slots.Length + 1) + index + 1;
            var place = index;
            for (; reorders && place > 0 && ranks[place - 1] > rank; place--)
                (order[place], ranks[place]) = (order[place - 1], ranks[place - 1]);
            (order[place], ranks[place]) = (index, rank);
        }
    }

    private void KeepForMix(float seconds)
    {
        if (seconds > 0)
        {
            Pose();
            poses.CopyTo(mixedFrom, 0);
            for (var index = 0; index < slots.Length; index++)
                mixedAlpha[index] = slots[index].Alpha;
        }
        mix = seconds;
        mixedFor = 0;
    }

    private void Mix(float share)
    {
        for (var index = 0; index < poses.Length; index++)
            poses[index] = BonePose.Mix(mixedFrom[index], poses[index], share);
        for (var index = 0; index < slots.Length; index++)
            slots[index].Alpha = mixedAlpha[index] + (slots[index].Alpha - mixedAlpha[index]) * share;
    }

    private void PlaceBones()
    {
        for (var index = 0; index < poses.Length; index++)
        {
            ref readonly var pose = ref poses[index];
            var (sine, cosine) = pose.Turn == 0 ? (0, 1) : MathF.SinCos(pose.Turn * MathF.PI / 180);
            var own = new Matrix3x2(cosine * pose.ScaleX, sine * pose.ScaleX, -sine * pose.ScaleY, cosine * pose.ScaleY, pose.X, pose.Y);
            worlds[index] = Data.Bones[index].Parent is >= 0 and var parent ? own * worlds[parent] : own;
        }
    }
}
