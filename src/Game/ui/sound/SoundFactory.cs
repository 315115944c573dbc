/// <summary>All sounds and music of the game.</summary>
public class SoundFactory : FactoryBase
{
    /// <summary>The built-in record, which plays the template at a given path.</summary>
    public static int originPackSoundId = 1;

    internal const string Plain = $"{Basic},{OriginPack}";
    internal const string Music = "BGM";

    private const string OriginPack = "初始包音效";
    private const string Basic = "基础音效";
    private const string Book = "图鉴音乐";
    private const string Varied = "随机音效";

    internal override bool IsForBattle => true;

    public override void Init()
    {
        base.Init();
        nameCN = "音效";
        _memoryPoolCapacityEach = 5;
        _memoryPoolCapacityTotal = 30;
        RegMod(OriginPack, typeof(Sound), typeof(SoundCA));
    }

    public override void RegMods()
    {
        RegMod(Basic, typeof(Sound), typeof(SoundCA));
        RegMod(Music, typeof(Bgm), typeof(BgmCA));
        RegMod(Book, typeof(BookMusic), typeof(BookMusicCA));
        RegMod(Varied, typeof(SoundRandom), typeof(SoundRandomCA));
    }

    /// <summary>The record of an id; the built-in one needs no data.</summary>
    public override CABase? GetCA(int id, bool isRefresh) =>
        id == originPackSoundId ? CADic.GetValueOrDefault(id) ?? (CADic[id] = MakeOriginPackRecord()) : base.GetCA(id, isRefresh);

    public override bool HasRecord(int id) => id == originPackSoundId || base.HasRecord(id);

    private SoundCA MakeOriginPackRecord() =>
        new() { id = originPackSoundId, idCN = OriginPack, mod = OriginPack, modVO = GetMod(OriginPack), factory = this, audioMixerPath = "" };
}
