using System.Text.Json;

/// <summary>Writes the units of a battle.</summary>
internal sealed class UnitFrameWriter
{
    private readonly Dictionary<int, int> _sentHistorySID = [];
    private readonly Dictionary<int, Doing> _lastDoing = [];

    /// <returns>The number of units.</returns>
    public int Write(Utf8JsonWriter json, UnitManager units)
    {
        var count = 0;
        json.WriteStartArray("units");
        foreach (var side in (ReadOnlySpan<int>)[1, 2])
        {
            var index = 0;
            foreach (var unit in units.GetUnitList(side))
                Write(json, unit, index++, count++);
        }
        json.WriteEndArray();
        return count;
    }

    private void Write(Utf8JsonWriter json, Unit unit, int index, int slot)
    {
        var doing = _lastDoing[unit.sid] = Look(unit, _lastDoing.GetValueOrDefault(unit.sid, new()));
        json.WriteStartObject();
        json.WriteNumber("currentAction", doing.Action);
        json.WriteNumber("currentState", doing.State);
        json.WriteNumber("viewId", doing.View);
        json.WriteNumber("stateCurrentFrame", doing.Frame);
        json.WriteNumber("stateTotalFrames", doing.Frames);
        json.WriteNumber("sid", unit.sid);
        json.WriteNumber("index", index);
        json.WriteNumber("x", (int)unit.x_SN);
        json.WriteNumber("y", (int)unit.y_SN);
        json.WriteNumber("z", (int)unit.z_SN);
        json.WriteNumber("caid", unit.ca.id);
        json.WriteNumber("side", (int)unit.Side);
        BattleFrameState.Buffs(json, unit.buffSystem);
        json.WriteStartObject("property");
        foreach (var (name, value) in unit.property.propertyDic)
        {
            json.WriteStartObject(name);
            json.WriteNumber("baseNumber_SN", value.GetValueSN());
            json.WriteNumber("basePercent_SN", value.basePercent_SN);
            json.WriteEndObject();
        }
        json.WriteEndObject();
        History(json, unit, slot);
        Info(json, unit.fromUnitInfo);
        json.WriteString("skelAction", doing.Animation);
        json.WriteNumber("skelTime", doing.Time);
        json.WriteNumber("skelDuration", doing.Length);
        json.WriteEndObject();
    }

    /// <summary>The unit's present action, state and animation. Where it has none, the last values are kept.</summary>
    private static Doing Look(Unit unit, Doing doing)
    {
        if (unit.currentAction is { } action)
            doing = doing with { Action = action.ca.id };
        if (unit.currentAction?.currentState is { } state)
            doing = doing with { State = state.ca.id, Frame = unit.currentAction.currentFrame, Frames = unit.currentAction.GetFrameMax() };
        if (unit.view is UnitViewSkel { Skeleton: { Animation: { } animation } skeleton })
            doing = doing with { View = unit.view.ca.id, Animation = animation.Name, Time = skeleton.Time, Length = animation.Length };
        return doing;
    }

    // Each slot of the list sends an entry once, also after another unit has taken it over.
    private void History(Utf8JsonWriter json, Unit unit, int slot)
    {
        var history = unit.buffSystem.history;
        var last = _sentHistorySID.GetValueOrDefault(slot);
        json.WriteStartObject("buffHistory");
        json.WriteNumber("ptr", history.ptr);
        json.WriteNumber("capability", history.capability);
        json.WriteStartArray("data");
        for (var place = 0; place < history.capability; place++)
        {
            var entry = history.data[(history.ptr + place) % history.capability];
            if (entry.sid <= last)
                continue;
            _sentHistorySID[slot] = last = entry.sid;
            json.WriteStartObject();
            json.WriteNumber("beforeHp_SN", entry.beforeHp_SN);
            json.WriteNumber("afterHp_SN", entry.afterHp_SN);
            json.WriteNumber("sid", entry.sid);
            json.WriteNumber("synFrame", entry.synFrame);
            json.WriteNumber("from", entry.from);
            json.WriteNumber("fromUnitSID", entry.fromUnitSID);
            json.WriteNumber("buffId", entry.buffId);
            json.WriteNumber("buffTime", entry.buffTime);
            json.WriteEndObject();
        }
        json.WriteEndArray();
        json.WriteEndObject();
    }

    private static void Info(Utf8JsonWriter json, Replay.UnitInfo info)
    {
        json.WriteStartObject("info");
        json.WriteNumber("id", info.id);
        json.WriteNumber("skill1Lv", info.skill1Lv);
        json.WriteNumber("skill2Lv", info.skill2Lv);
        json.WriteNumber("skill3Lv", info.skill3Lv);
        json.WriteNumber("lv", info.lv);
        json.WriteNumber("awakeLv", info.awakeLv);
        json.WriteNumber("velocrestLv", info.velocrestLv);
        json.WriteNumber("equip1Id", info.equip1Id);
        json.WriteNumber("equip2Id", info.equip2Id);
        json.WriteNumber("e1s1Id", info.e1s1Id);
        json.WriteNumber("e1s2Id", info.e1s2Id);
        json.WriteNumber("e1s3Id", info.e1s3Id);
        json.WriteNumber("e1s4Id", info.e1s4Id);
        json.WriteNumber("e2s1Id", info.e2s1Id);
        json.WriteNumber("e2s2Id", info.e2s2Id);
        json.WriteNumber("e2s3Id", info.e2s3Id);
        json.WriteNumber("e2s4Id", info.e2s4Id);
        json.WriteEndObject();
    }

    private sealed record Doing(int Action = 0, int State = 0, int Frame = 0, int Frames = 0, int View = 0, string Animation = "", float Time = 0, float Length = 0);
}
