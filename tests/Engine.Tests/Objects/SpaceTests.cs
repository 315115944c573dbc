namespace Engine.Tests.Objects;

public class SpaceTests : EngineTest
{
    [Theory]
    [InlineData(0, 90, 0, 0, 0, 1, 1, 0, 0)]
    [InlineData(90, 0, 0, 0, 1, 0, 0, 0, 1)]
    [InlineData(0, 0, 90, 1, 0, 0, 0, 1, 0)]
    [InlineData(90, 90, 0, 0, 1, 0, 1, 0, 0)]
    public void Angles_turn_in_the_order_z_x_y(float x, float y, float z, float px, float py, float pz, float ex, float ey, float ez)
    {
        var turned = Quaternion.Euler(x, y, z) * new Vector3(px, py, pz);
        Assert.True(Vector3.Distance(turned, new(ex, ey, ez)) < 1e-5f, turned.ToString());
    }

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(350, 200, 90)]
    [InlineData(0, 0, 270)]
    public void Angles_are_read_back_as_0_to_360(float x, float y, float z)
    {
        var read = Quaternion.Euler(x, y, z).EulerAngles;
        Assert.True(Vector3.Distance(read, new(x, y, z)) < 1e-2f, read.ToString());
    }

    [Fact]
    public void Reparenting_keeps_the_world_pose_or_the_local_values()
    {
        var parent = new SceneObject("parent") { LocalPosition = new(10, 0, 0), LocalScale = new(2, 2, 2), LocalEulerAngles = new(0, 0, 90) };
        var child = new SceneObject("child") { LocalPosition = new(1, 2, 3) };
        child.SetParent(parent);
        Assert.True(Vector3.Distance(child.Position, new(1, 2, 3)) < 1e-5f);
        Assert.Equal(0.5f, child.LocalScale.x, 5);
        child.LocalPosition = new(1, 0, 0);
        child.SetParent(null, keepWorld: false);
        Assert.Equal(new(1, 0, 0), child.Position);
    }

    [Fact]
    public void A_mirrored_parent_mirrors_its_children_and_points_find_their_way_back()
    {
        var parent = new SceneObject("parent") { LocalScale = new(-1, 1, 1) };
        var child = new SceneObject("child", parent) { LocalPosition = new(2, 1, 0) };
        Assert.Equal(new(-2, 1, 0), child.Position);
        Assert.Equal(new(3, 4, 0), parent.ToLocalPoint(parent.ToWorldPoint(new(3, 4, 0))));
    }

    [Fact]
    public void A_rectangle_follows_its_parent_by_anchors()
    {
        var canvas = new SceneObject("canvas").Add<RectLayout>();
        canvas.Size = new(1000, 500);
        var panel = new SceneObject("panel", canvas.Owner).Add<RectLayout>();
        panel.Fill(left: 10, bottom: 20, right: 30, top: 40);
        Assert.Equal(new(960, 440), panel.Size);
        canvas.Size = new(2000, 500);
        Assert.Equal(new(1960, 440), panel.Size);
        var corners = new Vector3[4];
        panel.WorldCorners(corners);
        Assert.Equal(new(-990, -230, 0), corners[0]);
        Assert.Equal(new(970, 210, 0), corners[2]);
        panel.Owner.LocalPosition = new(5, 6, 0);
        Assert.Equal(new(5, 6), panel.AnchoredPosition);
    }
}
