/// <summary>A piece of landscape that passes by outside the windows.</summary>
public class HomeTrainScene(HomeTrainSceneCA ca) : Product(ca)
{
    private static ResManager Resources => Partner.Manager<ResManager>();

    private const int LastBelow = 5;

    private readonly List<string> _resPathList = [];

    private Vector3 _offset;
    private float _leftPosX, _rightPosX, _groupZ;

    /// <summary>Its layer, which is also its sorting order.</summary>
    public int layer;
    public SceneObject? obj;
    public float SizeX;

    public new HomeTrainSceneCA ca => (HomeTrainSceneCA)base.ca;

    /// <summary>Creates its parts, hidden at first.</summary>
    public void LoadParts(int index)
    {
        _resPathList.Clear();
        layer = index > LastBelow ? index + 1 : index;
        obj = new SceneObject("item" + ca.id);
        if (Partner.Manager<HomeSceneManager>().sceneTran is not { } root)
            return;
        obj.SetParent(root);
        _offset = root.Position;
        (obj.Position, obj.Rotation, obj.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        foreach (var part in ca.parts)
            AddPart(part);
        SizeX = _rightPosX - _leftPosX;
        obj.SetActive(false);
    }

    /// <summary>Shows it with its left edge at a position, after its own gap.</summary>
    public void SetStartPos(float posx, bool isRandom)
    {
        var gap = isRandom ? KX.Basic.Random.Range((float)ca.space, (float)ca.spaceMax) : (float)ca.space;
        obj!.Position = new(posx + gap - _leftPosX, 0, _groupZ);
        obj.SetActive(true);
    }

    public void SetGroupZ(float z) => _groupZ = z;

    public float GetGroupZ() => _groupZ;

    public float GetLeftPosX() => obj!.LocalPosition.x + _leftPosX;

    public float GetRightPosX() => obj!.Position.x + _rightPosX;

    /// <summary>Whether it has left the view.</summary>
    public bool CheckOutScene() => GetRightPosX() < _offset.x - Screen.Width / 2;

    public Vector3 GetObjSize(SceneObject thing) => tarn.home.FurnitureMeasure.Measure(thing)?.Size ?? default;

    public override void RecyclePrivate()
    {
        foreach (var path in _resPathList)
            Resources.UnloadRes(path, true, this);
        _resPathList.Clear();
        obj?.Destroy();
        obj = null;
        base.RecyclePrivate();
    }

    private void AddPart(HomeTrainSceneFVO place)
    {
        if (place.fid.GetCA<HomeTrainResCA>() is not { } part || Make(part) is not { } made)
            return;
        var (path, thing, half) = made;
        _resPathList.Add(path);
        thing.Name = $"{layer}:part{part.id}";
        thing.LocalScale = new((float)place.size, (float)place.size, (float)place.size);
        thing.Position = new((float)place.x, (float)place.y, (float)place.z);
        thing.EulerAngles = new(0, 0, (float)place.rot);
        half *= (float)place.size;
        _leftPosX = MathF.Min(_leftPosX, (float)place.x - half);
        _rightPosX = MathF.Max(_rightPosX, (float)place.x + half);
    }

    private (string Path, SceneObject Thing, float Half)? Make(HomeTrainResCA part)
    {
        if (part.path != "")
        {
            var picture = new SceneObject("", obj).Add<SpriteRenderer>();
            (picture.Sprite, picture.SortingOrder) = (Resources.GetRes<Sprite>(part.path, this), layer);
            return (part.path, picture.Owner, picture.Size.x / 2);
        }
        if (part.threeDPath == "" || Resources.GetRes<Template>(part.threeDPath, this)?.Instantiate(obj) is not { } model)
            return null;
        return (part.threeDPath, model, GetObjSize(model).x / 2);
    }
}

/// <summary>A piece of landscape that passes by as a whole.</summary>
public class HomeTrainSceneCA : CABase
{
    /// <summary>The smallest and the largest gap before it.</summary>
    [Property("最小间距")] public double space = 10;

    [Property("最大间距")] public double spaceMax = 10;
    [Obsolete, Property("再次出现最小次数")] public int min = 2;
    [Property("零件列表")] public List<HomeTrainSceneFVO> parts = [];
}

/// <summary>Where in a piece of landscape a part stands.</summary>
public class HomeTrainSceneFVO
{
    [Reference<HomeTrainFactory>("零件")] public FactoryOrder fid = new();
    [Property("x")] public double x = 2;
    [Property("y")] public double y = 2;
    [Property("z")] public double z = 2;
    [Property("旋转")] public double rot;
    [Property("缩放")] public double size = 1;
}
