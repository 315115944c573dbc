using System.Globalization;
using System.Xml;

// Previews of the editor's records.
public partial class SimulatorA2UCommandProxy
{
    private const double SecondsBetweenBattles = 3;
    private const string CharacterParams = "{\"sortType\":{\"pluckList\":[\"lv\",\"qualityInt\",\"obtain_time\",\"id\"],\"isIncr\":false},\"currentRoleId\":";

    private DateTime _lastTime;
    private ScriptFunction? _refreshCa;
    private Held<Sound> _playingSound;
    private Held<EffectBase> _playingEffect;

    private static Unit? Tester => Partner.Manager<UnitManager>().GetUnitList((int)Enum_Unit.SelfMask.Team1).FirstOrDefault();

    /// <summary>Starts a battle, unless the last one was started only a moment ago.</summary>
    private void Train(string battleContext)
    {
        if ((DateTime.UtcNow - _lastTime).TotalSeconds < SecondsBetweenBattles)
            return;
        _lastTime = DateTime.UtcNow;
        LoadXml();
        var item = ItemOf(battleContext);
        if (item["processSpeed"] is { } speed)
            GameSetting.Instance.processSpeed = Number(speed);
        switch (item["mod"]?.InnerText)
        {
            case "基本上下文":
                Prepare(Number(item["level"]), Number(item["randomSeed"]), item["myUnits"]);
                break;
            case "录像上下文":
                Partner.Manager<ReplayManager>().SetReplay(item["replay"]!.InnerText, null);
                break;
        }
        CBus.Instance.ChangeScene("Battle");
    }

    private static int Number(XmlElement? element) => int.Parse(element!.InnerText, CultureInfo.InvariantCulture);

    private static void Prepare(int levelId, int seed, XmlElement? units)
    {
        var replays = Partner.Manager<ReplayManager>();
        replays.InitBattle(
            levelId, seed == -1 ? (int)SafeMath.RandomSN() : seed, 1, false, false, 1, 1, 1, -1, -1, -1, null, -1, 0, null, -1, 0, 0, "");
        var roles = Partner.Factory<LevelRoleFactory>();
        roles.ClearMemoryPool();
        foreach (var unit in units?.ChildNodes.OfType<XmlElement>().Where(child => child.Name == "_item") ?? [])
            replays.AddUnit(roles.GetCA<LevelRoleCA>(Number(unit))!.Info, 1);
        foreach (var row in Partner.Factory<LevelFactory>().GetCA<LevelCA>(levelId)!.levelRoleList)
            replays.AddUnit(roles.GetCA<LevelRoleCA>(row.id.id)!.Info, 1);
    }

    /// <summary>Applies a changed record and shows a preview. The editor's data may be invalid, so errors are only logged.</summary>
    private void Apply(string recordXml)
    {
        try
        {
            var id = int.Parse(ItemOf(recordXml).GetAttribute("id"), CultureInfo.InvariantCulture);
            var factoryName = Data.GetFactoryNameById(id);
            ReloadProduction(factoryName, id, recordXml);
            _refreshCa ??= CBus.Instance.luaEnv?.Get<ScriptFunction>("RefreshCA");
            _refreshCa?.Call(id);
            Preview(factoryName, id, recordXml);
        }
        catch (Exception failure)
        {
            Log.Info(failure.Message);
        }
    }

    private void Preview(string factoryName, int id, string recordXml)
    {
        switch (factoryName)
        {
            case FactoryName.ChapterFactory:
                Partner.Manager<UIManager>().Open("UI/Chapter/Chapter", $"{{\"chapterId\":{id}}}");
                break;
            case FactoryName.ParagraphFactory:
                PlotScene.Show(id);
                break;
            case FactoryName.UnitFactory:
                Partner.Manager<UIManager>().Open("UI/CharacterInfo/CharacterInfo", CharacterParams + id + "}");
                break;
            case "BattleContextFactory":
                Train(recordXml);
                break;
            case FactoryName.EffectFactory:
                PlayEffect(id);
                break;
            case FactoryName.SoundFactory:
                PlaySound(id);
                break;
            case FactoryName.BuffFactory:
                AddBuff(id);
                break;
        }
    }

    private void PlayEffect(int effectId)
    {
        _playingEffect.Recycle();
        var effects = Partner.Factory<EffectFactory>();
        effects.ClearMemoryPool();
        if (Tester is not { } owner || effects.Produce(effectId) is not EffectBase effect)
            return;
        _playingEffect = new(effect);
        effect.SetOwner(owner);
        effect.SetDirection(owner.direction);
        effect.SetLocalPosition(Whole(owner.x_SN), Whole(owner.y_SN) + (effect.ca.isCountStateY ? Whole(owner.yOffset_SN) : 0), Whole(owner.z_SN));
        effect.Excute();
    }

    private static float Whole(long valueSN) => valueSN / SafeMath.safeNumberTime;

    private void PlaySound(int soundId)
    {
        _playingSound.Recycle();
        _playingSound = new(Partner.Manager<SoundManager>().CreateSound(soundId, ""));
        _playingSound.Product?.Play();
    }

    private static void AddBuff(int buffId)
    {
        Partner.Factory<BuffFactory>().ClearMemoryPool();
        Tester?.AddBuff(buffId);
    }
}
