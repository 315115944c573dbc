using System.Buffers;
using System.Text.Encodings.Web;
using System.Text.Json;
using as3.flash.utils;

/// <summary>Writes the state of a battle as JSON, so that the editor can show each frame.</summary>
public class BattleFrameState
{
    private readonly ArrayBufferWriter<byte> _text = new();
    private readonly CardFrameWriter _cards = new();
    private readonly UnitFrameWriter _units = new();

    /// <summary>Returns the present state. The buffers are reused, so that this doesn't slow the battle down.</summary>
    public ByteArray Write()
    {
        _text.ResetWrittenCount();
        using (var json = new Utf8JsonWriter(_text, new JsonWriterOptions { SkipValidation = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
            WriteBattle(json);
        return new ByteArray(_text.WrittenSpan.ToArray(), "littleEndian") { position = 0 };
    }

    internal static void Buffs(Utf8JsonWriter json, BuffSystem buffs)
    {
        json.WriteNumber("softBuffListCount", buffs.GetBuffLink().count);
        json.WriteNumber("hardBuffListCount", buffs.GetCannotBeDispelledBuffLink().count);
        Buffs(json, "softBuffList", buffs.GetBuffLink());
        Buffs(json, "hardBuffList", buffs.GetCannotBeDispelledBuffLink());
    }

    private static void Buffs(Utf8JsonWriter json, string name, LinkHead<BuffSustain> link)
    {
        json.WriteStartArray(name);
        for (var node = link.first; node is not null; node = node.next)
        {
            var buff = node.item!;
            json.WriteStartObject();
            json.WriteNumber("caid", buff.ca.id);
            json.WriteNumber("currentFrame", buff.CurrentFrame);
            json.WriteNumber("totalFrames", buff.lastingFrame);
            json.WriteNumber("level", buff.Level);
            json.WriteNumber("levelMax", buff.levelMax);
            json.WriteEndObject();
        }
        json.WriteEndArray();
    }

    private void WriteBattle(Utf8JsonWriter json)
    {
        var battle = Partner.Manager<BattleControlManager>();
        var replay = Partner.Manager<ReplayManager>().replay;
        var team = battle.currentPlayerTeamData!;
        json.WriteStartObject();
        json.WriteNumber("cost_SN", team.Cost_SN);
        json.WriteNumber("costMax_SN", team.CostMax_SN);
        json.WriteNumber("gameFrame", Clock.FrameCount);
        json.WriteNumber("synFrame", CBus.Instance.currentFrame);
        json.WriteString("currentRandomSeed", SRandom.GetRandSeed().ToString());
        json.WriteString("startRandomSeed", replay.randomSeed.ToString());
        _cards.Write(json, team.cardSystem);
        var count = _units.Write(json, Partner.Manager<UnitManager>());
        json.WriteNumber("unitsCount", count);
        json.WriteNumber("levelId", replay.levelId);
        json.WriteString("battleState", battle.currentState.ToString());
        Result(json, team.battleData!.battleResult);
        json.WriteEndObject();
    }

    private static void Result(Utf8JsonWriter json, BattleResult result)
    {
        json.WriteStartObject("battleResult");
        json.WriteString("isWin", result.isWin.ToString());
        json.WriteNumber("duration", result.duration);
        json.WriteNumber("survivor", result.survivor);
        json.WriteNumber("mvpId", result.mvpId);
        json.WriteNumber("damageTotal", result.damageTotal);
        json.WriteNumber("getHitTotal", result.getHitTotal);
        json.WriteNumber("healTotal", result.healTotal);
        json.WriteStartObject("roleInfoList");
        foreach (var (id, role) in result.roleInfoList)
        {
            json.WriteStartObject(id.ToString());
            json.WriteNumber("damage", role.damage);
            json.WriteNumber("getHit", role.getHit);
            json.WriteNumber("heal", role.heal);
            json.WriteEndObject();
        }
        json.WriteEndObject();
        json.WriteEndObject();
    }
}
