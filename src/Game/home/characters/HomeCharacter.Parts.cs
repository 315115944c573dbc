using tarn.home.AI;

namespace tarn.home;

public partial class HomeCharacter
{
    private readonly CharacterPart?[] _parts = new CharacterPart?[(int)enPart.max];

    /// <summary>The atlas with sprites that replace some of the skeleton's own.</summary>
    public string currentAtlasPath = "";
    public SpriteAtlas? atlas;

    public AIPart? aiPart => GetPart(enPart.ai) as AIPart;

    public FlagPart? flagPart => GetPart(enPart.flag) as FlagPart;

    public AnimePart? animePart => GetPart(enPart.ani) as AnimePart;

    public TranPart? tranPart => GetPart(enPart.tran) as TranPart;

    public MovePart? movePart => GetPart(enPart.move) as MovePart;

    public StateMachine? stateMachine => GetPart(enPart.sta) as StateMachine;

    public PickPart? pickPart => GetPart(enPart.pick) as PickPart;

    public FlipPart? flipPart => GetPart(enPart.flip) as FlipPart;

    public GroupPart? groupPart => GetPart(enPart.group) as GroupPart;

    public FacePart? facePart => GetPart(enPart.face) as FacePart;

    public TalkPart? talkPart => GetPart(enPart.talk) as TalkPart;

    public TagPart? tagPart => GetPart(enPart.tag) as TagPart;

    public WorkPart? workPart => GetPart(enPart.work) as WorkPart;

    public EffectPart? effectPart => GetPart(enPart.effect) as EffectPart;

    public ChangeSkinPart? changeSkinPart => GetPart(enPart.changeSkin) as ChangeSkinPart;

    public CharacterPart? GetPart(enPart type) => _parts[(int)type];

    public void SetPart(CharacterPart part)
    {
        if (part is null)
        {
            Log.Error("设置进来空的部件");
            throw new ArgumentNullException(nameof(part));
        }
        if (GetPart(part.type) is not null)
            Log.Error($"重复设置了部件，或者忘记销毁 {part.type}");
        _parts[(int)part.type] = part;
    }

    public void CreateParts(SceneObject view)
    {
        foreach (var part in _parts)
            part?.OnCreate(view);
    }

    public void InitParts()
    {
        foreach (var part in _parts)
            part?.Init(this);
    }

    public void PostInitParts()
    {
        foreach (var part in _parts)
            part?.OnPostInit();
    }

    /// <summary>Replaces the picture in one slot, such as a hand, with a sprite from an atlas.</summary>
    public void ChangeSkelAttach(string atlasPath, string slotName, string changeAttachName)
    {
        if (atlasPath != currentAtlasPath)
        {
            if (currentAtlasPath != "")
                resManager.UnloadRes(currentAtlasPath, false, this);
            (currentAtlasPath, atlas) = (atlasPath, resManager.GetRes<SpriteAtlas>(atlasPath, this));
        }
        if (atlas?.Get(changeAttachName) is { } picture)
            animePart?.Put(slotName, changeAttachName, picture);
    }

    private void MakeParts()
    {
        foreach (var part in (CharacterPart[])
            [
                new TagPart(), new GroupPart(), new FlipPart(), new AnimePart(), new FlagPart(), new TranPart(), new MovePart(), new StateMachine(),
                new AIPart(), new PickPart(), new FacePart(), new TalkPart(), new WorkPart(), new EffectPart(), new ChangeSkinPart(),
            ])
            SetPart(part);
    }
}
