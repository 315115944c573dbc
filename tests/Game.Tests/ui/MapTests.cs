using Plume;
using Stages;

namespace Game.Tests.ui;

public class MapTests : ScriptedPanelTest
{
    private UIMap Map() => Open("Map", "<Object name='Map_Line' rect='center 800 400'><Image /><UIMap /><Object name='Ferrow' position='100 50' /></Object>").Owner.GetBelow<UIMap>()!;

    [Theory]
    [InlineData(1, 0, 0)]
    [InlineData(0, 1, 90)]
    [InlineData(-1, 0, 180)]
    [InlineData(0, -1, 270)]
    public void Knows_the_direction_of_a_place(float x, float y, float angle) => Assert.Equal(angle, UIMap.GetAngle(default, new(x, y, 0)), 0.001f);

    [Fact]
    public void Brings_a_place_into_the_middle()
    {
        var map = Map();
        var ferrow = map.Owner.Find("Ferrow")!;
        var camera = new SceneObject("Camera") { Position = new(0, 0, -10), EulerAngles = new(60, 0, 0) }.Add<Camera>();
        var middle = camera.ScreenToWorld(new(960, 540, 20));
        map.Center(ferrow, camera, false, 0, null, 0, 0);
        Assert.Equal(0, Vector3.Distance(middle, ferrow.Position), 0.01f);
        map.Center(ferrow, null, false, 0, null, 30, 0);
        Assert.Equal(0, Vector3.Distance(new(-30, 0, 0), ferrow.Position), 0.01f);
        var arrived = false;
        map.SetPos(5, 6, 0, true, 0.5f, () => arrived = true);
        Frames(15);
        Assert.False(arrived);
        Frames(20);
        Assert.Equal((true, new(5, 6, 0)), (arrived, map.Owner.Position));
        map.SetPos(9, 9, 0, true, 0.5f, null);
        map.SetPos(1, 2, 0, false, 0, null);
        Frames(40);
        Assert.Equal(new(1, 2, 0), map.Owner.Position);
    }

    [Fact]
    public void Knows_whether_a_panel_or_a_thing_lies_under_a_place()
    {
        var map = Map();
        Hand.MoveTo(10, 10);
        Assert.False(map.CheckGUIRay());
        Hand.MoveTo(960, 540);
        Assert.True(map.CheckGUIRay());
        var camera = new SceneObject("Camera") { Position = new(0, 0, -10) }.Add<Camera>();
        new SceneObject("Shape", new SceneObject("Tower")).Add<BoxCollider>();
        Assert.Equal("Tower", map.Raycast(camera, new(960, 540)));
        Assert.Null(map.Raycast(camera, new(10, 10)));
    }

    [Fact]
    public void Bars_grow_by_steps_or_fill_from_either_side()
    {
        var map = Map();
        var (bar, image, ends) = (map.Owner.Find("Ferrow")!, map.Get<Image>()!, 0);
        map.RunTween(bar, 0.1f, 4, 3, () => ends++);
        Assert.Equal(0.75f, bar.LocalScale.x);
        Frames(8);
        Assert.Equal((1, 0), (bar.LocalScale.x, ends));
        Frames(8);
        Assert.Equal(1, ends);
        map.RunTween(image, -1, 0.3f, 0.1f, () => ends++);
        Frames(8);
        Assert.Equal((1, ImageSide.Right, 2), (image.FillAmount, image.FillFrom, ends));
        map.RunTween(image, 1, 0.3f, 0.1f, null);
        Frames(8);
        Assert.Equal((0.3f, ImageSide.Left), (image.FillAmount, image.FillFrom));
    }

    [Fact]
    public void A_chapters_map_is_built_of_pieces()
    {
        PanelBoard.AddTemplate("UI/Chapter/Group_Node", "<Object name='Group_Node'><UIGroup /><Object name='Img_Lamp'><Image /><UIImg /></Object></Object>");
        PanelBoard.AddTemplate("UI/Chapter/Group_Level", "<Object name='Group_Level'><UIGroup /><Object name='Btn_Go'><ButtonExtension /><UIBtn /></Object></Object>");
        var canvas = new SceneObject("WorldCanvas").Add<Canvas>();
        canvas.Place = CanvasPlace.World;
        new SceneObject("WorldCamera").Add<Camera>();
        Board.AddScript("ChapterMap", """
            function Functions.ChapterMap_Level_1_Btn_Go_Click() Tell('go') end
            function Behaviour.start()
              local panel = View.self
              panel:SetCanvasWidthHeight(4000, 900)
              panel:SetToWorldCanvas()
              panel:ResetMapTransform()
              local first, second = panel:InstantiateNode("Node_1", panel.Owner), panel:InstantiateNode("Node_2", panel.Owner)
              Tell(first.self.Name, second.Img_Lamp.Name, View.camera.Name)
              panel:InstantiateLevel("Level_1", panel.Owner).Btn_Go:BtnClick()
            end
            """);
        var panel = new SceneObject("ChapterMap", Board.Panels);
        panel.Add<RectLayout>();
        var chapter = panel.Add<LuabehaviourChapter>();
        chapter.applySafeArea = false;
        Frames();
        Assert.Equal("Node_1 Img_Lamp WorldCamera, go", Told());
        Assert.Equal((canvas.Owner, new Vector2(4000, 900)), (panel.Parent, panel.Rect!.Size));
        Assert.Same(chapter, panel.GetBelow<UIImg>()!.root);
        chapter.Init();
        Assert.Equal("Node_1", Board.Lua.Run("return require('UIChapterMap/UIChapterMapView').Node_1.self.Name")[0]);
        chapter.HotFix();
        Assert.Equal("WorldCamera", Board.Lua.Run("return require('UIChapterMap/UIChapterMapView').camera.Name")[0]);
        Assert.Contains("stack", LuaTool._GetLuaStack(Board.Lua));
    }
}
