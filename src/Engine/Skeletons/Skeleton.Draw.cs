using System.Numerics;

namespace Engine;

public sealed partial class Skeleton
{
    /// <summary>The bounding rectangle of all visible parts, in the skeleton's units.</summary>
    public Rect Bounds
    {
        get
        {
            Pose();
            var (min, max) = (new Vector2(float.MaxValue, float.MaxValue), new Vector2(float.MinValue, float.MinValue));
            Span<Vector2> corners = stackalloc Vector2[4];
            for (var index = 0; index < _slots.Length; index++)
            {
                if (!Corners(index, corners))
                    continue;
                foreach (var corner in corners)
                    (min, max) = (Vector2.Min(min, corner), Vector2.Max(max, corner));
            }
            return min.x > max.x ? default : Rect.FromCorners(min, max);
        }
    }

    /// <summary>Adds the current pose to a list.</summary>
    /// <param name="place">Transforms the skeleton's units to those of the list.</param>
    /// <param name="dark">A colour that is added, see <see cref="Vertex.Dark"/>.</param>
    public void Draw(DrawList list, in Matrix4x4 place, Color color, uint dark = 0, Material? material = null, ShaderValues? values = null, DrawMask? mask = null)
    {
        Pose();
        var origin = new Vector3(place.M41, place.M42, place.M43);
        var across = new Vector3(place.M11, place.M12, place.M13);
        var up = new Vector3(place.M21, place.M22, place.M23);
        Span<Vector2> corners = stackalloc Vector2[4];
        foreach (var index in _order)
        {
            ref readonly var slot = ref _slots[index];
            var tint = color * slot.Colour;
            tint.a *= slot.Alpha;
            if (tint.a <= 0 || !Corners(index, corners))
                continue;
            var sprite = slot.Sprite!;
            var area = sprite.TextureArea;
            var packed = Vertex.Pack(tint);
            list.Use(sprite.Texture, material, values, mask);
            var quad = list.AddQuad();
            quad[0] = new(origin + across * corners[0].x + up * corners[0].y, area.x, area.y, packed, dark);
            quad[1] = new(origin + across * corners[1].x + up * corners[1].y, area.x, area.Top, packed, dark);
            quad[2] = new(origin + across * corners[2].x + up * corners[2].y, area.Right, area.Top, packed, dark);
            quad[3] = new(origin + across * corners[3].x + up * corners[3].y, area.Right, area.y, packed, dark);
        }
    }

    // Lower left, upper left, upper right, lower right.
    private bool Corners(int index, Span<Vector2> corners)
    {
        if (_slots[index] is not { Sprite: { IsUsable: true } sprite, Alpha: > 0 })
            return false;
        ref readonly var bone = ref _worlds[Data.Slots[index].Bone];
        var size = sprite.Size;
        var (left, bottom) = (-sprite.Pivot.x * size.x, -sprite.Pivot.y * size.y);
        var corner = new Vector2(left * bone.M11 + bottom * bone.M21 + bone.M31, left * bone.M12 + bottom * bone.M22 + bone.M32);
        var across = new Vector2(bone.M11, bone.M12) * size.x;
        var up = new Vector2(bone.M21, bone.M22) * size.y;
        corners[0] = corner;
        corners[1] = corner + up;
        corners[2] = corner + up + across;
        corners[3] = corner + across;
        return true;
    }
}
