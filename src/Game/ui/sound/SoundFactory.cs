/// <summary>All sounds and music of the game.</summary>
public class SoundFactory : FactoryBase
{
    /// <summary>The built-in record that plays whatever path it is given.</summary>
    public static int originPackSoundId = 1;

    private const string OriginPack = "初始包音效";
    private const string Basic = "基础音效";
    private const string Music = "BGM";
    private const string Book = "图鉴音乐";
    private const string Varied = "随机音效";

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

    public override void RegProperties()
    {
        base.RegProperties();
        var schema = new ModSchema(this, $"{Basic},{OriginPack}");
        schema.Path("resUrl", "素材地址");
        schema.Number("startTime", "开始时间", "0");
        schema.Number("endTime", "结束时间", "0");
        new ModSchema(this, "").Flag("isBindAction", "绑定动作", "False");
        var music = new ModSchema(this, Music);
        music.Path("introUrl", "开始素材地址");
        music.Path("resUrl", "循环素材地址");
        schema.Whole("intervalFrame", "间隔帧数", "1");
        RegBook();
        var varied = new ModSchema(this, Varied);
        varied.List<SoundRandomFVO>("list", "音效列表");
        varied.Reference("sound", "音效", nameof(SoundFactory));
        varied.End();
        RegSource();
    }

    /// <summary>The record of an id; the built-in one needs no data.</summary>
    public override CABase? GetCA(int id, bool isRefresh) =>
        id == originPackSoundId ? CADic.GetValueOrDefault(id) ?? (CADic[id] = MakeOriginPackRecord()) : base.GetCA(id, isRefresh);

    public override bool HasRecord(int id) => id == originPackSoundId || base.HasRecord(id);

    private SoundCA MakeOriginPackRecord() => new() { id = originPackSoundId, idCN = OriginPack, mod = OriginPack, modVO = GetMod(OriginPack), factory = this };

    private void RegBook()
    {
        var schema = new ModSchema(this, Book);
        schema.Translated("name", "音乐名称", "");
        schema.Translated("condition", "解锁条件文本", "");
        schema.Number("time", "音乐时长", "0");
        schema.Path("resUrl", "素材地址");
    }

    private void RegSource()
    {
        var schema = new ModSchema(this, "");
        schema.Line("Mixer");
        schema.Path("audioMixerPath", "Audio Mixer", "AudioMixer/MixOut Test01");
        schema.Word("groupName", "Group Name", "");
        schema.Line("声音设置");
        schema.Flag("mute", "Mute", "False");
        schema.Flag("bypassEffects", "BypassEffects", "False");
        schema.Flag("bypassListenerEffects", "BypassListenerEffects", "False");
        schema.Flag("bypassReverbZones", "BypassReverbZones", "False");
        schema.Flag("playOnAwake", "PlayOnAwake", "True");
        schema.Flag("loop", "Loop", "False");
        schema.Whole("priority", "Priority", "80:0~100");
        schema.Number("volume", "Volume", "1:0~1");
        schema.Number("pitch", "Pitch", "1:-3~3");
        schema.Number("stereoPan", "StereoPan", "0:-1~1");
        schema.Number("spatialBlend", "SpatialBlend", "0:0~1");
        schema.Number("reverbZoneMix", "ReverbZoneMix", "1:0~1.1");
    }
}
