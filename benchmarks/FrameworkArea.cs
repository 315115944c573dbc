using System.Xml;
using System.Xml.Linq;
using Authoring.Config;
using Engine;
using R;

namespace Bench;

/// <summary>What every step of the game passes through, and how fast config data becomes records.</summary>
public sealed class FrameworkArea : Area
{
    private const int Records = 20000;
    private const int Properties = 40;
    private const int FirstId = 80100000;
    private const string Name = nameof(StoneFactory);

    protected override void Measure()
    {
        MeasureSteps();
        MeasureProducts();
        MeasureRecords();
    }

    private static void MeasureSteps()
    {
        var bus = CBus.Instance;
        var events = new EventManager();
        bus.RegManager(nameof(EventManager), events, Enum_System.OperationType.None);
        var find = Nanoseconds(1_000_000, count =>
        {
            for (var index = 0; index < count; index++)
                Sink += bus.GetManager(nameof(EventManager), false) is null ? 1 : 0;
        });
        AtMost("framework.get_manager", find, "ns", 30);
        for (var index = 0; index < 10; index++)
            events.AddListener(Enum_Event.OnPerSecond, new Counter().Count);
        var send = Nanoseconds(1_000_000, count =>
        {
            for (var index = 0; index < count; index++)
                events.Broadcast(Enum_Event.OnPerSecond);
        });
        AtMost("framework.broadcast_to_10", send, "ns", 150);
        AtMost("framework.broadcast_memory", Allocated(() => events.Broadcast(Enum_Event.OnPerSecond)), "B", 0);
        for (var index = 0; index < 1000; index++)
            OEF.Instance.AddUnscalable(new object(), static () => { });
        var step = Nanoseconds(10_000, count =>
        {
            for (var index = 0; index < count; index++)
                OEF.Instance.Update();
        });
        AtMost("framework.step_over_1000_actions", step / 1000, "us", 15);
        AtMost("framework.step_memory", Allocated(OEF.Instance.Update), "B", 0);
    }

    private static void MeasureProducts()
    {
        var factory = new PebbleFactory();
        CBus.Instance.RegFactory(nameof(PebbleFactory), factory, Enum_System.OperationType.None);
        Circle(100);
        AtMost("framework.produce_and_recycle_memory", Allocated(() => Circle(100)), "B", 0);
        AtMost("framework.produce_and_recycle", Nanoseconds(10_000, Circle), "ns", 500);

        void Circle(int count)
        {
            for (; count > 0; count--)
            {
                factory.Produce(FirstId)!.Recycle();
                OEF.Instance.RecycleProducts();
            }
        }
    }

    private static void MeasureRecords()
    {
        var factory = Start("xml");
        var rows = Enumerable.Range(0, Records).Select(Row).ToArray();
        Directory.CreateDirectory(Folder + "/Config");
        Directory.CreateDirectory(Folder + "/BinaryConfig");
        File.WriteAllBytes($"{Folder}/Config/{Name}.xml", RowFile.Write(rows));
        File.WriteAllBytes($"{Folder}/BinaryConfig/{Name}.bin", SectionFile.Write(factory, rows));

        var data = DataManager.Current;
        var (bare, index) = (double.MaxValue, double.MaxValue);
        // Measured alternately and by processor time, so that other load on the machine affects both.
        // Both read a text that is already in memory, since the time to allocate it depends on earlier work.
        var text = XMLTool.LoadText(Name);
        for (var run = 0; run < 10; run++)
        {
            bare = Math.Min(bare, ProcessorNanoseconds(() => PassOver(text)));
            index = Math.Min(index, ProcessorNanoseconds(() => ConfigText.Index(text)));
        }
        AtMost("framework.index_xml_to_bare_pass", index / bare, "times", 1.5);

        var read = Nanoseconds(1, _ => data.loadSingleFactoryXML(Name, false, factory), 20);
        var made = Nanoseconds(1, _ => MakeAll(factory));
        AtMost("framework.make_record", made / Records / 1000, "us", 20);
        var known = Nanoseconds(1_000_000, count =>
        {
            for (var call = 0; call < count; call++)
                Sink += factory.GetCA<StoneCA>(FirstId + call % Records)!.id;
        });
        AtMost("framework.known_record", known, "ns", 40);

        factory = Start("bin");
        data = DataManager.Current;
        var binaryIndex = Nanoseconds(1, _ => data.loadSingleFactoryBIN(Name, false, factory), 60);
        var binaryMade = Nanoseconds(1, _ => MakeAll(factory), 20);
        AtLeast("framework.binary_to_xml", (read + made) / (binaryIndex + binaryMade), "times", 3);
    }

    private static double ProcessorNanoseconds(Action action)
    {
        var start = ProcessorClock.Now;
        action();
        return (ProcessorClock.Now - start) * 1e6;
    }

    private static void PassOver(string text)
    {
        using var reader = XmlReader.Create(new StringReader(text));
        while (reader.Read())
            Sink++;
    }

    private static StoneFactory Start(string form)
    {
        CBus.Instance.Destroy();
        GameSetting.Reset();
        GameSetting.Instance.factoryDataType = form;
        GameSetting.Instance.virtualStreamingAddress = Folder;
        CBus.Instance.RegManager(nameof(DataManager), new DataManager(), Enum_System.OperationType.None);
        var factory = new StoneFactory();
        CBus.Instance.RegFactory(Name, factory, Enum_System.OperationType.None);
        factory.InitRegProperty();
        return factory;
    }

    private static void MakeAll(StoneFactory factory)
    {
        factory.ClearCADicCache();
        factory.PrepareAllCA();
    }

    private static XElement Row(int index)
    {
        var row = new XElement("item", new XAttribute("id", FirstId + index), new XAttribute("idCN", $"石头{index}"), new XElement("mod", "石头"));
        for (var place = 0; place < Properties; place++)
            row.Add(new XElement(StoneFactory.Kinds[place % 4].Name + place / 4, place % 4 == 3 ? $"text {index % 100}" : index + place));
        return row;
    }

    private sealed class Counter
    {
        public void Count() => Sink++;
    }

    private sealed class PebbleFactory : FactoryBase
    {
        public PebbleFactory()
        {
            (_memoryPoolCapacityEach, _memoryPoolCapacityTotal) = (5, 100);
            SetData(new FactoryData());
            CADic[FirstId] = new CABase { id = FirstId, modVO = GetMod("石子"), factory = this };
        }

        public override void RegMods() => RegMod("石子", typeof(Pebble), typeof(CABase));
    }

    private sealed class Pebble(CABase ca) : Product(ca);

    public sealed class StoneFactory : FactoryBase
    {
        internal static readonly (string Name, Enum_System.PropertyType Type)[] Kinds =
            [("whole", Enum_System.PropertyType.Int), ("exact", Enum_System.PropertyType.SafeNumber), ("real", Enum_System.PropertyType.Double), ("word", Enum_System.PropertyType.String)];

        public override void RegMods() => RegMod("石头", null, typeof(StoneCA));

        public override void RegProperties()
        {
            base.RegProperties();
            for (var place = 0; place < Properties; place++)
                RegProperty(Kinds[place % 4].Name + place / 4, Kinds[place % 4].Type, "");
        }
    }

    public sealed class StoneCA : CABase
    {
        public int whole0, whole1, whole2, whole3, whole4, whole5, whole6, whole7, whole8, whole9;
        public long exact0, exact1, exact2, exact3, exact4, exact5, exact6, exact7, exact8, exact9;
        public double real0, real1, real2, real3, real4, real5, real6, real7, real8, real9;
        public string word0 = "", word1 = "", word2 = "", word3 = "", word4 = "", word5 = "", word6 = "", word7 = "", word8 = "", word9 = "";
    }
}
