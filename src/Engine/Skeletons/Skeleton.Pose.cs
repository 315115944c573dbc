using System.Numerics;

namespace Engine;

public sealed partial class Skeleton
{
    private readonly BonePose[] _poses;
    private readonly BonePose[] _mixedFrom;
    private readonly Matrix3x2[] _worlds;
    private readonly SlotPose[] _slots;
    private readonly float[] _mixedAlpha;
    private readonly int[] _order;
    private readonly int[] _ranks;
    private Bone[]? _bones;
    private Skin? _skin;
    private int _skinVersion = -1;
    private float _mixDuration;
    private float _mixTime;
    private bool _isPosed;

    /// <summary>A skin that replaces some of the skeleton's own pictures, or none.</summary>
    public Skin? Skin
    {
        get => _skin;
        set
        {
            _skin = value;
            _skinVersion = -1;
            _isPosed = false;
        }
    }

    /// <summary>A bone by its name, or none. Repeated calls return the same object.</summary>
    public Bone? FindBone(string name)
    {
        if (Data.FindBone(name) is not (>= 0 and var index))
            return null;
        _bones ??= new Bone[_poses.Length];
        return _bones[index] ??= new(this, index);
    }

    /// <summary>Changes the part that a slot shows where the animation doesn't set one; a locked slot stays unchanged.</summary>
    public bool SetPart(string slot, string? part)
    {
        if (Data.FindSlot(slot) is not (>= 0 and var index) || _slots[index].IsHeld || part is not null && FindPicture(index, part) is null)
            return false;
        _slots[index].RestPart = part;
        _isPosed = false;
        return true;
    }

    /// <summary>Locks a slot to a part, regardless of animations, until it is released; an already locked slot keeps its part.</summary>
    public bool HoldPart(string slot, string? part)
    {
        if (Data.FindSlot(slot) is not (>= 0 and var index) || _slots[index].IsHeld || part is not null && FindPicture(index, part) is null)
            return false;
        _slots[index].IsHeld = true;
        Show(ref _slots[index], index, part);
        _isPosed = false;
        return true;
    }

    public void ReleasePart(string slot)
    {
        if (Data.FindSlot(slot) is not (>= 0 and var index))
            return;
        _slots[index].IsHeld = false;
        _isPosed = false;
    }

    internal ref readonly BonePose PoseOf(int bone)
    {
        Pose();
        return ref _poses[bone];
    }

    internal Matrix3x2 WorldOf(int bone)
    {
        Pose();
        return _worlds[bone];
    }

    /// <summary>Computes the pose if anything has changed since the last time.</summary>
    private void Pose()
    {
        if (_isPosed && _skinVersion == (_skin?.Version ?? 0))
            return;
        _isPosed = true;
        var moment = (float)_time;
        PoseBones(moment);
        PoseSlots(moment);
        if (_mixTime < _mixDuration)
            Mix(_mixTime / _mixDuration);
        PlaceBones();
    }

    private void PoseBones(float moment)
    {
        for (var index = 0; index < _poses.Length; index++)
        {
            var rest = Data.Bones[index];
            _poses[index] = new() { X = rest.X, Y = rest.Y, Turn = rest.Turn, ScaleX = rest.ScaleX, ScaleY = rest.ScaleY };
        }
        if (Animation is not null)
            foreach (var keys in Animation.Bones)
                keys.Apply(ref _poses[keys.Bone], moment);
    }

    private void PoseSlots(float moment)
    {
        var newSkin = _skinVersion != (_skin?.Version ?? 0);
        _skinVersion = _skin?.Version ?? 0;
        for (var index = 0; index < _slots.Length; index++)
        {
            ref var slot = ref _slots[index];
            slot.Alpha = Data.Slots[index].Alpha;
            slot.Colour = Color.White;
            slot.Over = -1;
            if (newSkin)
                slot.Sprite = slot.Part is null ? null : FindPicture(index, slot.Part);
        }
        var keyed = Animation is null ? [] : Animation.Slots;
        for (var index = 0; index < _slots.Length; index++)
            if (!_slots[index].IsHeld && !KeysPart(keyed, index))
                Show(ref _slots[index], index, _slots[index].RestPart);
        var reorders = false;
        foreach (var keys in keyed)
        {
            ref var slot = ref _slots[keys.Slot];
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

    private Sprite? FindPicture(int slot, string part) => _skin?.Find(slot, part) ?? Data.DefaultSkin.Find(slot, part) ?? Data.FindPart(part);

    // A slot with an "over" slot is drawn right after it; several over the same slot keep their order.
    private void Order(bool reorders)
    {
        for (var index = 0; index < _slots.Length; index++)
        {
            var over = _slots[index].Over;
            var rank = over < 0 ? index * (_slots.Length + 1) : over * (_slots.Length + 1) + index + 1;
            var place = index;
            for (; reorders && place > 0 && _ranks[place - 1] > rank; place--)
                (_order[place], _ranks[place]) = (_order[place - 1], _ranks[place - 1]);
            (_order[place], _ranks[place]) = (index, rank);
        }
    }

    private void KeepForMix(float seconds)
    {
        if (seconds > 0)
        {
            Pose();
            _poses.CopyTo(_mixedFrom, 0);
            for (var index = 0; index < _slots.Length; index++)
                _mixedAlpha[index] = _slots[index].Alpha;
        }
        _mixDuration = seconds;
        _mixTime = 0;
    }

    private void Mix(float share)
    {
        for (var index = 0; index < _poses.Length; index++)
            _poses[index] = BonePose.Mix(_mixedFrom[index], _poses[index], share);
        for (var index = 0; index < _slots.Length; index++)
            _slots[index].Alpha = _mixedAlpha[index] + (_slots[index].Alpha - _mixedAlpha[index]) * share;
    }

    private void PlaceBones()
    {
        for (var index = 0; index < _poses.Length; index++)
        {
            ref readonly var pose = ref _poses[index];
            var (sine, cosine) = pose.Turn == 0 ? (0, 1) : MathF.SinCos(pose.Turn * MathF.PI / 180);
            var local = new Matrix3x2(cosine * pose.ScaleX, sine * pose.ScaleX, -sine * pose.ScaleY, cosine * pose.ScaleY, pose.X, pose.Y);
            _worlds[index] = Data.Bones[index].Parent is >= 0 and var parent ? local * _worlds[parent] : local;
        }
    }
}
