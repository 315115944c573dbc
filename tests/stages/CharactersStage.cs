namespace Stages;

/// <summary>All characters play every animation in turn; a click on a name chooses one.</summary>
public sealed class CharactersStage : Stage
{
    private const float Seconds = 3.2f;
    private const float Walk = Seconds / 2;
    private const float Ground = 700;

    private static readonly (string Name, float X, float Y)[] Crew = [("ilse", 150, 0), ("sister-joan", 330, 18), ("wren", 510, 0), ("tam", 690, 18), ("bruno", 870, 0)];
    private static readonly (string Name, float X, float Y)[] Foes = [("hound", 1110, 10), ("mote", 1290, 0), ("tollkeeper", 1500, -24), ("mire", 1620, 20), ("bellman", 1810, 0)];

    private static readonly string[] Animations =
        ["stand", "move", "attack", "skill_1", "skill_2", "skill_3", "hit", "hit_back", "stun", "knock_up", "dead", "victory", "leader", "talk", "sit", "wave"];

    private readonly List<Player> _players = [];
    private readonly List<Toggle> _names = [];
    private string _present = "";
    private double _endsAt;

    protected override void OnCreated()
    {
        AddFlatCamera();
        Places.AddInLight("pinewatch", new(-12.6f, -4.6f, 18.6f, 12));
        AddPicture("train/engine", -152, 470, 15, 0.55f);
        Places.AddVignette(35);
        foreach (var (name, x, y) in Crew)
            _players.Add(new(name, At(x, Ground + y), 1, 100 + (int)y));
        foreach (var (name, x, y) in Foes)
            _players.Add(new(name, At(x, Ground + y), -1, 100 + (int)y));
        var panel = AddPanel($"<Object name='Names' rect='center bottom 0 44 1840 128'><GridLayout cellSize='220 56' gap='11 14' columns='8' />{string.Concat(Animations.Select(Chip))}</Object>");
        foreach (var toggle in panel.GetAllBelow<Toggle>())
        {
            _names.Add(toggle);
            toggle.Changed += isOn => Choose(isOn ? toggle.Name : _present);
        }
        _names[0].IsOn = true;
    }

    protected override void OnFrame()
    {
        foreach (var player in _players)
            player.Advance();
        if (Clock.Now >= _endsAt)
            _names[(Array.IndexOf(Animations, _present) + 1) % Animations.Length].IsOn = true;
    }

    private static string Chip(string animation) => $"""
        <Object name="{animation}">
          <Image sprite="ui/panel_plain" kind="Sliced" /><Toggle group="animation" mark="On" />
          <Object name="Text" rect="fill 0 8 0 0"><Label text="{animation.Replace('_', ' ')}" size="22" align="Middle" color="#b9c3e2" catchesPointer="false" /></Object>
          <Object name="On" rect="fill"><Image sprite="ui/button" kind="Sliced" catchesPointer="false" />
            <Object name="Text" rect="fill 0 8 0 0"><Label text="{animation.Replace('_', ' ')}" size="22" isBold="true" align="Middle" color="#3a1a0e" catchesPointer="false" /></Object>
          </Object>
        </Object>
        """;

    private void Choose(string animation)
    {
        if (animation == _present)
            return;
        _present = animation;
        _endsAt = Clock.Now + Seconds;
        foreach (var player in _players)
            player.Play(animation);
    }

    /// <summary>A figure with its shadow. It walks as fast as its steps are long, out and back, and a spark marks its hits.</summary>
    private sealed class Player
    {
        private readonly SceneObject _owner;
        private readonly SkeletonRenderer _figure;
        private readonly SpriteRenderer _spark;
        private readonly Vector3 _home;
        private readonly float _facing;
        private double _since;
        private double _sparkEnds;

        public Player(string name, Vector3 home, float facing, int order)
        {
            (_home, _facing) = (home, facing);
            var shadow = new SceneObject("Shadow") { LocalPosition = home }.Add<SpriteRenderer>();
            (shadow.Sprite, shadow.Color, shadow.SortingOrder) = (Pictures.Disc, Color.FromBits(0x1a144070), order - 50);
            shadow.Size = new(name is "hound" or "mire" ? 2.6f : 1.4f, 0.28f);
            _owner = new(name) { LocalPosition = home, LocalScale = new(facing, 1, 1) };
            shadow.Owner.SetParent(_owner);
            _figure = _owner.Add<SkeletonRenderer>();
            (_figure.Data, _figure.SortingOrder, _figure.IsAutomatic) = (Pictures.Find<SkeletonData>("skeletons/" + name), order, true);
            _spark = new SceneObject("Spark", _owner).Add<SpriteRenderer>();
            (_spark.Sprite, _spark.SortingOrder, _spark.IsHidden) = (Pictures.Find("effects/hit"), order + 50, true);
            if (_figure.Skeleton is not { } skeleton)
                return;
            skeleton.MixTime = 0.12f;
            skeleton.Reached += reached => Flash(reached, skeleton);
        }

        public void Play(string animation)
        {
            _since = Clock.Now;
            if (_figure.Skeleton is not { } skeleton)
                return;
            if (!skeleton.Play(animation))
                skeleton.Play("stand");
            else if (!skeleton.IsLooping && animation != "dead")
                skeleton.PlayNext("stand");
        }

        public void Advance()
        {
            _spark.IsHidden = Clock.Now >= _sparkEnds;
            var (place, way) = (0f, 1f);
            if (_figure.Skeleton?.Animation is { Travel: > 0 } walk)
            {
                var speed = walk.Travel / walk.Length * _figure.Scale;
                var time = (float)((Clock.Now - _since) % Walk);
                (place, way) = time < Walk / 2 ? (time * speed, 1) : ((Walk - time) * speed, -1);
            }
            _owner.LocalPosition = _home + new Vector3(place * _facing, 0, 0);
            _owner.LocalScale = new(_facing * way, 1, 1);
        }

        private void Flash(string reached, Skeleton skeleton)
        {
            if (reached != "hit" || skeleton.FindBone("tip") is not { } tip)
                return;
            _sparkEnds = Clock.Now + 0.15;
            _spark.Owner.LocalPosition = tip.Position * _figure.Scale;
            _spark.Owner.LocalScale = new(0.45f, 0.45f, 1);
        }
    }
}
