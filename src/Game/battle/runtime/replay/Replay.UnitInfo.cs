using System.Globalization;
using System.Reflection;

public partial class Replay
{
    /// <summary>A unit as an input of the battle: its levels, its equipment and the number of cards of each skill.</summary>
    public struct UnitInfo
    {
        // The fields are serialised in the order of their declaration.
        private static readonly FieldInfo[] Fields = [.. typeof(UnitInfo).GetFields(BindingFlags.Public | BindingFlags.Instance).OrderBy(field => field.MetadataToken)];

        public int id;
        public int unitViewId;
        public int skill1Lv;
        public int skill2Lv;
        public int skill3Lv;
        public int lv;
        public int awakeLv;
        public int velocrestLv;
        public int trustLv;
        public int equip1Id;
        public int e1Lv;
        public int e1s1Id;
        public long e1s1NumSN;
        public int e1s2Id;
        public long e1s2NumSN;
        public int e1s3Id;
        public long e1s3NumSN;
        public int e1s4Id;
        public long e1s4NumSN;
        public int e1s5Id;
        public long e1s5NumSN;
        public int e1s6Id;
        public long e1s6NumSN;
        public int equip2Id;
        public int e2Lv;
        public int e2s1Id;
        public long e2s1NumSN;
        public int e2s2Id;
        public long e2s2NumSN;
        public int e2s3Id;
        public long e2s3NumSN;
        public int e2s4Id;
        public long e2s4NumSN;
        public int e2s5Id;
        public long e2s5NumSN;
        public int e2s6Id;
        public long e2s6NumSN;
        public int equip3Id;
        public int e3Lv;
        public int e3s1Id;
        public long e3s1NumSN;
        public int e3s2Id;
        public long e3s2NumSN;
        public int e3s3Id;
        public long e3s3NumSN;
        public int e3s4Id;
        public long e3s4NumSN;
        public int e3s5Id;
        public long e3s5NumSN;
        public int e3s6Id;
        public long e3s6NumSN;
        public int card1Num;
        public int card2Num;
        public int card3Num;

        /// <summary>Creates a unit from its field values in order; the last ones may be omitted.</summary>
        internal static UnitInfo Of(params ReadOnlySpan<long> numbers)
        {
            object unit = new UnitInfo();
            for (var index = 0; index < numbers.Length; index++)
                Fields[index].SetValue(unit, Fields[index].FieldType == typeof(int) ? (object)(int)numbers[index] : numbers[index]);
            return (UnitInfo)unit;
        }

        /// <summary>A unit with default values except for its levels, such as a foe.</summary>
        public static UnitInfo Plain(int id, int lv, int awakeLv, int velocrestLv)
        {
            object plain = new UnitInfo();
            foreach (var field in Fields)
                if (field.Name.EndsWith("Id"))
                    field.SetValue(plain, -1);
            return (UnitInfo)plain with
            {
                id = id,
                lv = lv,
                awakeLv = awakeLv,
                velocrestLv = velocrestLv,
                skill1Lv = 1,
                skill2Lv = 1,
                skill3Lv = 1,
                card1Num = 1,
                card2Num = 1,
                card3Num = 1,
            };
        }

        public readonly string Serialize()
        {
            object unit = this;
            return string.Join('#', Fields.Select(field => Convert.ToString(field.GetValue(unit), CultureInfo.InvariantCulture)));
        }

        /// <summary>Reads the fields, starting at an index. Returns the index of the last one.</summary>
        public int Deserialize(string[] parts, int startIndex)
        {
            var reader = new ReplayReader(parts) { Place = startIndex };
            this = Of([.. Fields.Select(field => field.FieldType == typeof(int) ? reader.Whole() : reader.Long())]);
            return reader.Place - 1;
        }
    }
}
