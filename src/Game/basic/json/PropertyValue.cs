using System.Globalization;
using Engine;
using Newtonsoft.Json;

/// <summary>A number or text together with its type; JSON holds only the value.</summary>
public class PropertyValue
{
    public enum enType
    {
        none = 0,
        Int = 1,
        Long = 2,
        Float = 3,
        String = 4,
    }

    private readonly enType _type;
    private object? _value;

    public PropertyValue(int value) => (_type, _value) = (enType.Int, value);

    public PropertyValue(long value) => (_type, _value) = (enType.Long, value);

    public PropertyValue(float value) => (_type, _value) = (enType.Float, value);

    public PropertyValue(string value) => (_type, _value) = (enType.String, value);

    public PropertyValue(enType type) => _type = type;

    public PropertyValue(PropertyValue other) => (_type, _value) = (other._type, other._value);

    /// <summary>Reads the text as a value of the given kind.</summary>
    public PropertyValue(string value, enType type)
    {
        _type = type;
        switch (type)
        {
            case enType.Int:
                _value = int.Parse(value, CultureInfo.InvariantCulture);
                break;
            case enType.Long:
                _value = long.Parse(value, CultureInfo.InvariantCulture);
                break;
            case enType.Float:
                _value = float.Parse(value, CultureInfo.InvariantCulture);
                break;
            default:
                if (type != enType.String)
                    Log.Error("未知的类型");
                _value = value;
                break;
        }
    }

    public enType PropType => _type;

    public object? Value => _value;

    public int Int
    {
        get => Reads(enType.Int) ? Convert.ToInt32(_value, CultureInfo.InvariantCulture) : 0;
        set
        {
            if (_type == enType.Long)
                _value = (long)value;
            else
                Set(enType.Int, value);
        }
    }

    public long Long
    {
        get => Reads(enType.Long) ? Convert.ToInt64(_value, CultureInfo.InvariantCulture) : 0;
        set => Set(enType.Long, value);
    }

    public float Float
    {
        get => Reads(enType.Float) ? Convert.ToSingle(_value, CultureInfo.InvariantCulture) : 0;
        set => Set(enType.Float, value);
    }

    public string String
    {
        get => Convert.ToString(_value, CultureInfo.InvariantCulture) ?? "";
        set => Set(enType.String, value);
    }

    public void SetValue(PropertyValue other)
    {
        if (other._type == _type)
            _value = other._value;
        else
            Log.Error($"类型不同不能设置，属性类型是:{_type} 目标类型是:{other._type}");
    }

    public void ToJson(JsonWriter writer)
    {
        if (_value is float number)
            writer.WriteValue((double)number);
        else
            writer.WriteValue(_value);
    }

    private bool Reads(enType asked)
    {
        if (_type == asked || (asked, _type) is (enType.Long, enType.Int) or (enType.Int, enType.Long) or (enType.Float, enType.Int))
            return true;
        Log.Error($"不能转换。属性类型是:{_type} 目标类型是:{asked}");
        return false;
    }

    private void Set(enType kind, object value)
    {
        if (_type == kind)
            _value = value;
        else
            Log.Error($"不能设置。属性类型是:{_type} 目标类型是:{kind}");
    }
}
