using System.Globalization;
using System.IO.Compression;
using System.Text;
using LoomC.DataStruct.Binary;

/// <summary>All inputs of a battle, from which it can be repeated: its level, its seed, both crews, and the players' operations by frame.</summary>
public partial class Replay
{
    private const int SbLength = 10000;

    /// <summary>A limit for the uncompressed size, since a damaged record could expand without end.</summary>
    private const int LongestText = 1 << 24;

    public string? version;
    public string? playerUid;
    public string? startDate;
    public string? endData;
    public int duration;
    public int randomSeed;
    public int levelId;
    public bool isLevelFinished;
    public int playerLv;
    public List<UnitInfo> unitInfoListTeam1 = [];
    public List<UnitInfo> unitInfoListTeam2 = [];
    public bool isWin;
    public List<OperationLog> operationLogList = [];

    /// <summary>The inputs besides the level, the seed and the crews.</summary>
    internal BattleInputs inputs = new();

    /// <summary>The events besides the operations, in order.</summary>
    internal List<Note> notes = [];

    private readonly StringBuilder _text = new(SbLength);

    /// <summary>Clears the crews and the log.</summary>
    public void Clear()
    {
        unitInfoListTeam1.Clear();
        unitInfoListTeam2.Clear();
        operationLogList.Clear();
        notes.Clear();
        inputs = new();
    }

    public void Destroy() => Clear();

    /// <summary>The compressed record as Base64 text, with the battle's current duration.</summary>
    public string Serialize()
    {
        duration = Partner.ManagerOrNone<BattleControlManager>()?.GetBattleFrame() ?? duration;
        return Compress(Write());
    }

    /// <summary>Reads a compressed or plain record and adds its contents. Malformed text throws a <see cref="FormatException"/>.</summary>
    public void Deserialize(string replayInfo)
    {
        var fields = new ReplayReader(DeCompress(replayInfo).Split('#'));
        version = fields.Text();
        playerUid = fields.Text();
        startDate = fields.Text();
        endData = fields.Text();
        duration = fields.Whole();
        randomSeed = fields.Whole();
        levelId = fields.Whole();
        isLevelFinished = fields.Flag();
        playerLv = fields.Whole();
        ReadUnits(fields, unitInfoListTeam1);
        ReadUnits(fields, unitInfoListTeam2);
        isWin = fields.Flag();
        for (var left = fields.Whole(); left > 0; left--)
            operationLogList.Add(fields.Operation());
        if (!fields.IsAtEnd)
            ReadMore(fields);
    }

    /// <summary>Throws a <see cref="FormatException"/> when a record that the battle refers to doesn't exist.</summary>
    internal void CheckRecords()
    {
        Check<LevelFactory>(levelId);
        if (inputs.BackgroundId != -1)
            Check<BackgroundFactory>(inputs.BackgroundId);
        // -1 means no weather.
        foreach (var weather in new[] { inputs.Weathers, inputs.SecondWeathers }.SelectMany(static ids => BattleInputs.Split(ids) ?? []).Where(static id => id > 0))
            Check<WeatherFactory>(weather);
        foreach (var unit in unitInfoListTeam1.Concat(unitInfoListTeam2))
        {
            Check<UnitFactory>(unit.id);
            foreach (var piece in new UnitEquipment(unit).Worn)
            {
                Check<EquipmentFactory>(piece.Id);
                foreach (var (skill, _) in piece.Skills.Where(static skill => skill.Id > 0))
                    Check<SkillFactory>(skill);
            }
        }
    }

    public string Compress(string text)
    {
        var plain = Encoding.UTF8.GetBytes(text);
        var bytes = BinaryUtils.Compress(plain);
        Log.Info($"录像压缩体积={plain.Length}=>{bytes.Length}");
        return Convert.ToBase64String(bytes);
    }

    /// <summary>Decompresses a record. Base64 text never contains a "#", so text with one is returned unchanged.</summary>
    public string DeCompress(string text)
    {
        if (text.Contains('#'))
            return text;
        var packed = Convert.FromBase64String(text);
        using var plain = new MemoryStream();
        try
        {
            using var inflate = new DeflateStream(new MemoryStream(packed), CompressionMode.Decompress);
            var part = new byte[1 << 16];
            for (int length; (length = inflate.Read(part)) > 0;)
            {
                plain.Write(part, 0, length);
                if (plain.Length > LongestText)
                    throw new InvalidDataException("No battle is as long as that.");
            }
        }
        catch (InvalidDataException failure)
        {
            throw new FormatException("The record of a battle is damaged.", failure);
        }
        Log.Info($"录像解压体积={packed.Length}=>{plain.Length}");
        return Encoding.UTF8.GetString(plain.GetBuffer(), 0, (int)plain.Length);
    }

    internal string Write()
    {
        var text = _text.Clear();
        text.Append(CultureInfo.InvariantCulture, $"{version}#{playerUid}#{startDate}#{endData}#{duration}#{randomSeed}#{levelId}#{isLevelFinished}#{playerLv}");
        WriteUnits(text, unitInfoListTeam1);
        WriteUnits(text, unitInfoListTeam2);
        text.Append(CultureInfo.InvariantCulture, $"#{isWin}#{operationLogList.Count}");
        foreach (var log in operationLogList)
            text.Append(CultureInfo.InvariantCulture, $"#{log.frame}#{log.isRefreshCard}#{log.getTeamCardIndex}#{log.cardIndex}#{log.xSN}")
                .Append(CultureInfo.InvariantCulture, $"#{log.isRefreshCardTeam2}#{log.getTeamCardIndexTeam2}#{log.cardIndexTeam2}#{log.xSNTeam2}");
        if (notes.Count > 0 || !inputs.Equals(new()))
            WriteMore(text);
        return text.ToString();
    }

    private static void Check<T>(int id) where T : FactoryBase
    {
        if (!Partner.Factory<T>().HasRecord(id))
            throw new FormatException($"The record of a battle names {id}, and the {typeof(T).Name} has no such record.");
    }

    private static void WriteUnits(StringBuilder text, List<UnitInfo> units)
    {
        text.Append(CultureInfo.InvariantCulture, $"#{units.Count}");
        foreach (var unit in units)
            text.Append('#').Append(unit.Serialize());
    }

    private static void ReadUnits(ReplayReader fields, List<UnitInfo> units)
    {
        for (var left = fields.Whole(); left > 0; left--)
        {
            var unit = new UnitInfo();
            fields.Place = unit.Deserialize(fields.Parts, fields.Place) + 1;
            units.Add(unit);
        }
    }
}
