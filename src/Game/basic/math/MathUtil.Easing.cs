using Engine;

public static partial class MathUtil
{
    /// <summary>The easing functions; the first and the last value only mark the range.</summary>
    public enum EaseType
    {
        min = 0,
        easeInQuad = 1,
        easeOutQuad = 2,
        easeInOutQuad = 3,
        easeInCubic = 4,
        easeOutCubic = 5,
        easeInOutCubic = 6,
        easeInQuart = 7,
        easeOutQuart = 8,
        easeInOutQuart = 9,
        easeInQuint = 10,
        easeOutQuint = 11,
        easeInOutQuint = 12,
        easeInSine = 13,
        easeOutSine = 14,
        easeInOutSine = 15,
        easeInExpo = 16,
        easeOutExpo = 17,
        easeInOutExpo = 18,
        easeInCirc = 19,
        easeOutCirc = 20,
        easeInOutCirc = 21,
        linear = 22,
        spring = 23,
        easeInBounce = 24,
        easeOutBounce = 25,
        easeInOutBounce = 26,
        easeInBack = 27,
        easeOutBack = 28,
        easeInOutBack = 29,
        easeInElastic = 30,
        easeOutElastic = 31,
        easeInOutElastic = 32,
        max = 33,
    }

    public delegate float EasingFunction(float start, float end, float Value);

    private const float Overshoot = 1.70158f;

    /// <summary>Interpolates with an easing function from start (value 0) to end (value 1).</summary>
    public static float Curve(EaseType easeType, float start, float end, float value)
    {
        switch (easeType)
        {
            case EaseType.easeInQuad: return easeInQuad(start, end, value);
            case EaseType.easeOutQuad: return easeOutQuad(start, end, value);
            case EaseType.easeInOutQuad: return easeInOutQuad(start, end, value);
            case EaseType.easeInCubic: return easeInCubic(start, end, value);
            case EaseType.easeOutCubic: return easeOutCubic(start, end, value);
            case EaseType.easeInOutCubic: return easeInOutCubic(start, end, value);
            case EaseType.easeInQuart: return easeInQuart(start, end, value);
            case EaseType.easeOutQuart: return easeOutQuart(start, end, value);
            case EaseType.easeInOutQuart: return easeInOutQuart(start, end, value);
            case EaseType.easeInQuint: return easeInQuint(start, end, value);
            case EaseType.easeOutQuint: return easeOutQuint(start, end, value);
            case EaseType.easeInOutQuint: return easeInOutQuint(start, end, value);
            case EaseType.easeInSine: return easeInSine(start, end, value);
            case EaseType.easeOutSine: return easeOutSine(start, end, value);
            case EaseType.easeInOutSine: return easeInOutSine(start, end, value);
            case EaseType.easeInExpo: return easeInExpo(start, end, value);
            case EaseType.easeOutExpo: return easeOutExpo(start, end, value);
            case EaseType.easeInOutExpo: return easeInOutExpo(start, end, value);
            case EaseType.easeInCirc: return easeInCirc(start, end, value);
            case EaseType.easeOutCirc: return easeOutCirc(start, end, value);
            case EaseType.easeInOutCirc: return easeInOutCirc(start, end, value);
            case EaseType.linear: return linear(start, end, value);
            case EaseType.spring: return spring(start, end, value);
            case EaseType.easeInBounce: return easeInBounce(start, end, value);
            case EaseType.easeOutBounce: return easeOutBounce(start, end, value);
            case EaseType.easeInOutBounce: return easeInOutBounce(start, end, value);
            case EaseType.easeInBack: return easeInBack(start, end, value);
            case EaseType.easeOutBack: return easeOutBack(start, end, value);
            case EaseType.easeInOutBack: return easeInOutBack(start, end, value);
            case EaseType.easeInElastic: return easeInElastic(start, end, value);
            case EaseType.easeOutElastic: return easeOutElastic(start, end, value);
            case EaseType.easeInOutElastic: return easeInOutElastic(start, end, value);
            default:
                Log.Error($"未知的类型:{easeType}");
                return end;
        }
    }

    public static float linear(float start, float end, float value) => start + (end - start) * Math.Clamp(value, 0, 1);

    /// <summary>Interpolates between two angles in degrees, the shorter way round.</summary>
    public static float clerp(float start, float end, float value) => (end - start) switch
    {
        < -180 => start + (360 - start + end) * value,
        > 180 => start - (360 - end + start) * value,
        var range => start + range * value,
    };

    public static float spring(float start, float end, float value)
    {
        value = Math.Clamp(value, 0, 1);
        var swing = MathF.Sin(value * MathF.PI * (0.2f + 2.5f * value * value * value)) * MathF.Pow(1 - value, 2.2f);
        return start + (end - start) * (swing + value) * (1 + 1.2f * (1 - value));
    }

    public static float easeInQuad(float start, float end, float value) => PowerIn(start, end, value, 2);

    public static float easeOutQuad(float start, float end, float value) => PowerOut(start, end, value, 2);

    public static float easeInOutQuad(float start, float end, float value) => PowerInOut(start, end, value, 2);

    public static float easeInCubic(float start, float end, float value) => PowerIn(start, end, value, 3);

    public static float easeOutCubic(float start, float end, float value) => PowerOut(start, end, value, 3);

    public static float easeInOutCubic(float start, float end, float value) => PowerInOut(start, end, value, 3);

    public static float easeInQuart(float start, float end, float value) => PowerIn(start, end, value, 4);

    public static float easeOutQuart(float start, float end, float value) => PowerOut(start, end, value, 4);

    public static float easeInOutQuart(float start, float end, float value) => PowerInOut(start, end, value, 4);

    public static float easeInQuint(float start, float end, float value) => PowerIn(start, end, value, 5);

    public static float easeOutQuint(float start, float end, float value) => PowerOut(start, end, value, 5);

    public static float easeInOutQuint(float start, float end, float value) => PowerInOut(start, end, value, 5);

    public static float easeInSine(float start, float end, float value) => end - (end - start) * MathF.Cos(value * MathF.PI / 2);

    public static float easeOutSine(float start, float end, float value) => (end - start) * MathF.Sin(value * MathF.PI / 2) + start;

    public static float easeInOutSine(float start, float end, float value) => -(end - start) / 2 * (MathF.Cos(MathF.PI * value) - 1) + start;

    public static float easeInExpo(float start, float end, float value) => (end - start) * MathF.Pow(2, 10 * (value - 1)) + start;

    public static float easeOutExpo(float start, float end, float value) => (end - start) * (1 - MathF.Pow(2, -10 * value)) + start;

    public static float easeInOutExpo(float start, float end, float value)
    {
        var half = (end - start) / 2;
        value = value * 2 - 1;
        return start + half * (value < 0 ? MathF.Pow(2, 10 * value) : 2 - MathF.Pow(2, -10 * value));
    }

    public static float easeInCirc(float start, float end, float value) => (end - start) * (1 - MathF.Sqrt(1 - value * value)) + start;

    public static float easeOutCirc(float start, float end, float value)
    {
        value--;
        return (end - start) * MathF.Sqrt(1 - value * value) + start;
    }

    public static float easeInOutCirc(float start, float end, float value)
    {
        var half = (end - start) / 2;
        value *= 2;
        if (value < 1)
            return half * (1 - MathF.Sqrt(1 - value * value)) + start;
        value -= 2;
        return half * (MathF.Sqrt(1 - value * value) + 1) + start;
    }

    public static float easeInBounce(float start, float end, float value)
    {
        var range = end - start;
        return range - easeOutBounce(0, range, 1 - value) + start;
    }

    public static float easeOutBounce(float start, float end, float value)
    {
        var (middle, height) = value switch
        {
            < 1 / 2.75f => (0f, 0f),
            < 2 / 2.75f => (1.5f, 0.75f),
            < 2.5f / 2.75f => (2.25f, 0.9375f),
            _ => (2.625f, 0.984375f),
        };
        value -= middle / 2.75f;
        return (end - start) * (7.5625f * value * value + height) + start;
    }

    public static float easeInOutBounce(float start, float end, float value)
    {
        var range = end - start;
        return value < 0.5f
            ? easeInBounce(0, range, value * 2) * 0.5f + start
            : easeOutBounce(0, range, value * 2 - 1) * 0.5f + range * 0.5f + start;
    }

    public static float easeInBack(float start, float end, float value) =>
        (end - start) * value * value * ((Overshoot + 1) * value - Overshoot) + start;

    public static float easeOutBack(float start, float end, float value)
    {
        value--;
        return (end - start) * (value * value * ((Overshoot + 1) * value + Overshoot) + 1) + start;
    }

    public static float easeInOutBack(float start, float end, float value)
    {
        const float Stronger = Overshoot * 1.525f;
        var half = (end - start) / 2;
        value *= 2;
        if (value < 1)
            return half * value * value * ((Stronger + 1) * value - Stronger) + start;
        value -= 2;
        return half * (value * value * ((Stronger + 1) * value + Stronger) + 2) + start;
    }

    public static float easeInElastic(float start, float end, float value) => value switch
    {
        0 => start,
        1 => start + (end - start),
        _ => -(end - start) * MathF.Pow(2, 10 * (value - 1)) * Wave(value - 1) + start,
    };

    public static float easeOutElastic(float start, float end, float value) => value switch
    {
        0 => start,
        1 => start + (end - start),
        _ => (end - start) * MathF.Pow(2, -10 * value) * Wave(value) + end,
    };

    public static float easeInOutElastic(float start, float end, float value)
    {
        if (value == 0)
            return start;
        if (value * 2 == 2)
            return start + (end - start);
        value = value * 2 - 1;
        var swing = (end - start) * 0.5f * Wave(value);
        return value < 0 ? start - swing * MathF.Pow(2, 10 * value) : swing * MathF.Pow(2, -10 * value) + end;
    }

    private static float Wave(float value) => MathF.Sin((value - 0.075f) * 2 * MathF.PI / 0.3f);

    private static float PowerIn(float start, float end, float value, int power) => (end - start) * Power(value, power) + start;

    private static float PowerOut(float start, float end, float value, int power) => end - (end - start) * Power(1 - value, power);

    private static float PowerInOut(float start, float end, float value, int power)
    {
        var half = (end - start) / 2;
        return value < 0.5f ? half * Power(value * 2, power) + start : end - half * Power(2 - value * 2, power);
    }

    private static float Power(float value, int power)
    {
        var result = value;
        for (; power > 1; power--)
            result *= value;
        return result;
    }
}
