using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine;

public sealed partial class SkeletonData
{
    /// <summary>Serialises the skeleton for bundles, which load it many times as fast as from its text.</summary>
    public byte[] Pack()
    {
        var bytes = new MemoryStream();
        using var to = new BinaryWriter(bytes);
        to.Write(Title);
        WriteAll(Bones, bone =>
        {
            to.Write(bone.Name);
            to.Write(bone.Parent);
            to.Write(MemoryMarshal.AsBytes<float>([bone.X, bone.Y, bone.Turn, bone.ScaleX, bone.ScaleY]));
        });
        WriteAll(_parts, part =>
        {
            to.Write(part.Key);
            to.Write(part.Value?.Name ?? "");
        });
        var parts = _parts.Keys.ToList();
        WriteAll(Slots, slot =>
        {
            to.Write(slot.Name);
            to.Write(slot.Bone);
            to.Write(parts.IndexOf(slot.Part!));
            to.Write(slot.Alpha);
        });
        var animations = _animations.Values.Distinct().ToList();
        WriteAll(animations, animation =>
        {
            to.Write(animation.Name);
            to.Write(animation.Length);
            to.Write(animation.IsLoop);
            to.Write(animation.Travel);
            WriteAll(animation.Events, happening =>
            {
                to.Write(happening.Time);
                to.Write(happening.Name);
            });
            WriteAll(animation.Bones, keys =>
            {
                to.Write(keys.Bone);
                foreach (var list in new[] { keys.X, keys.Y, keys.Turn, keys.ScaleX, keys.ScaleY })
                    WriteKeys(list);
            });
            WriteAll(animation.Slots, keys =>
            {
                to.Write(keys.Slot);
                WriteKeys(keys.Part?.Select(part => parts.IndexOf(part!)));
                WriteKeys(keys.Alpha);
                WriteKeys(keys.Colour);
                WriteKeys(keys.Over);
            });
        });
        WriteAll(_animations, animation =>
        {
            to.Write(animation.Key);
            to.Write(animations.IndexOf(animation.Value));
        });
        WriteAll([DefaultSkin, .. _skins], skin =>
        {
            to.Write(skin.Name);
            WriteAll([.. skin.Pictures], picture =>
            {
                to.Write(picture.Slot);
                to.Write(picture.Part);
                to.Write(picture.Picture.Name);
            });
        });
        return bytes.ToArray();

        void WriteKeys<T>(Keys<T>? keys) where T : unmanaged
        {
            to.Write(keys?.Times.Length ?? 0);
            if (keys is null)
                return;
            to.Write(MemoryMarshal.AsBytes(keys.Times));
            to.Write(MemoryMarshal.AsBytes(keys.Values));
            to.Write(MemoryMarshal.AsBytes(keys.Eases));
        }

        void WriteAll<T>(IReadOnlyCollection<T> list, Action<T> write)
        {
            to.Write(list.Count);
            foreach (var item in list)
                write(item);
        }
    }

    /// <summary>Deserialises what <see cref="Pack"/> has written.</summary>
    /// <param name="findPart">Finds the picture of a name.</param>
    public static SkeletonData Unpack(byte[] bytes, string name, Func<string, Sprite?> findPart)
    {
        using var from = new BinaryReader(new MemoryStream(bytes));
        var data = new SkeletonData { Name = name, Title = from.ReadString() };
        data.Bones = ReadAll(() => new BoneData(from.ReadString(), from.ReadInt32(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle(), from.ReadSingle()));
        var parts = ReadAll(() => (Name: from.ReadString(), Picture: findPart(from.ReadString())));
        data._parts.EnsureCapacity(parts.Length);
        foreach (var (part, picture) in parts)
            data._parts[part] = picture;
        data.Slots = ReadAll(() => new SlotData(from.ReadString(), from.ReadInt32(), Part(from.ReadInt32()), from.ReadSingle()));
        var animations = ReadAll(() => new SkeletonAnimation(from.ReadString(), from.ReadSingle())
        {
            IsLoop = from.ReadBoolean(),
            Travel = from.ReadSingle(),
            Events = ReadAll(() => (from.ReadSingle(), from.ReadString())),
            Bones = ReadAll(() => new BoneKeys(from.ReadInt32())
            {
                X = ReadKeys<float>(),
                Y = ReadKeys<float>(),
                Turn = ReadKeys<float>(),
                ScaleX = ReadKeys<float>(),
                ScaleY = ReadKeys<float>(),
            }),
            Slots = ReadAll(() => new SlotKeys(from.ReadInt32())
            {
                Part = ReadKeys<int>()?.Select(Part),
                Alpha = ReadKeys<float>(),
                Colour = ReadKeys<Color>(),
                Over = ReadKeys<int>(),
            }),
        });
        data._animationNames = ReadAll(() =>
        {
            var known = from.ReadString();
            data._animations.Add(known, animations[from.ReadInt32()]);
            return known;
        });
        var skins = ReadAll(() =>
        {
            var skin = new Skin(from.ReadString());
            ReadAll(() =>
            {
                var (slot, part) = (from.ReadInt32(), from.ReadString());
                if (findPart(from.ReadString()) is { } picture)
                    skin.Set(slot, part, picture);
                return part;
            });
            return skin;
        });
        data.DefaultSkin = skins[0];
        data._skins.AddRange(skins.Skip(1));
        return data;

        string? Part(int index) => index < 0 ? null : parts[index].Name;

        Keys<T>? ReadKeys<T>() where T : unmanaged =>
            from.ReadInt32() is > 0 and var count ? new(ReadValues<float>(count), ReadValues<T>(count), ReadValues<KeyEase>(count)) : null;

        T[] ReadValues<T>(int count) where T : unmanaged
        {
            var values = new T[from.Checked(count, Unsafe.SizeOf<T>())];
            from.BaseStream.ReadExactly(MemoryMarshal.AsBytes(values.AsSpan()));
            return values;
        }

        T[] ReadAll<T>(Func<T> read)
        {
            var list = new T[from.Checked(from.ReadInt32())];
            for (var index = 0; index < list.Length; index++)
                list[index] = read();
            return list;
        }
    }
}
