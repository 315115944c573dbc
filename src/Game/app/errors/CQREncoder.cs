using System.Text;
using LoomC.DataStruct.Binary;

namespace LoomC.Encoders;

/// <summary>Turns a report into a square of coloured cells, eight colours each, that a support tool can read from a photograph.</summary>
public class CQREncoder
{
    private const int Margin = 3;
    private const int LargestSide = 256;

    /// <summary>The start marker, three cells for the number of appended zeros, two for the top digit.</summary>
    private const int Header = 6;

    private const int White = 3;
    private const int Black = 4;

    private static readonly int[] Sides = [16, 32, 64, 96, 128, 192, LargestSide];

    /// <summary>Red, green, blue, white, black, yellow, magenta, cyan.</summary>
    private static readonly byte[][] Colors =
    [
        [255, 0, 0, 255], [0, 255, 0, 255], [0, 0, 255, 255], [255, 255, 255, 255],
        [0, 0, 0, 255], [255, 235, 4, 255], [255, 0, 255, 255], [0, 255, 255, 255],
    ];

    /// <summary>Logs how each code is encoded.</summary>
    public static bool echoOn;

    /// <summary>The code of a text, or none for an empty one.</summary>
    public Texture? encodeString(string? source, bool compress)
    {
        if (string.IsNullOrEmpty(source))
            return null;
        var bytes = Encoding.UTF8.GetBytes(source);
        Echo($"压缩字符串字数={source.Length}");
        Echo($"压缩前ba体积={bytes.Length}");
        if (compress)
        {
            bytes = BinaryUtils.Compress(bytes);
            Echo($"压缩后ba体积={bytes.Length}");
        }
        return encodeByteArray(bytes);
    }

    /// <exception cref="InvalidDataException">The bytes are too many for the largest code.</exception>
    public Texture encodeByteArray(byte[] bytes)
    {
        var levels = new List<List<byte>> { Digits(bytes, out var appended) };
        while (levels[^1].Count > 1)
            levels.Add(Check(levels[^1]));
        levels.Reverse();
        var count = levels.Sum(level => level.Count);
        var side = FindSide(bytes.Length);
        // The side is an estimate, now and then a few cells short. Then the last digits stand in the margin, which has room for a row.
        var cells = new byte[side * (side + 1)];
        cells.AsSpan().Fill(White);
        cells[0] = cells[side * side - 1] = Black;
        cells.AsSpan(1, 3).Fill((byte)appended);
        cells.AsSpan(4, 2).Fill(levels[0][0]);
        var place = Header;
        foreach (var level in levels)
        {
            level.CopyTo(cells, place);
            place += level.Count;
        }
        cells[place] = Black;
        EchoCode(bytes, side, place, count, levels);
        return Draw(cells, side);
    }

    /// <summary>Converts every three bytes to eight octal digits, the highest first.</summary>
    private static List<byte> Digits(byte[] bytes, out int appended)
    {
        var digits = new List<byte>(bytes.Length * 8 / 3 + 10);
        for (var index = 0; index < bytes.Length; index += 3)
        {
            var group = bytes[index] << 16 | (index + 1 < bytes.Length ? bytes[index + 1] << 8 : 0) | (index + 2 < bytes.Length ? bytes[index + 2] : 0);
            for (var shift = 21; shift >= 0; shift -= 3)
                digits.Add((byte)(group >> shift & 7));
        }
        var written = digits.Count;
        FillUp(digits);
        appended = digits.Count - written;
        return digits;
    }

    /// <summary>A check digit for every three digits, made of their high bits.</summary>
    private static List<byte> Check(List<byte> digits)
    {
        FillUp(digits);
        var checks = new List<byte>(digits.Count / 3 + 2);
        for (var index = 0; index < digits.Count; index += 3)
            checks.Add((byte)(digits[index] & 4 | digits[index + 1] >> 2 << 1 | digits[index + 2] >> 2));
        return checks;
    }

    private static void FillUp(List<byte> digits)
    {
        while (digits.Count % 3 != 0)
            digits.Add(0);
    }

    private static int FindSide(int bytes)
    {
        var estimate = (int)Math.Ceiling(Math.Sqrt(12 * ((bytes + 2) / 3) + 11));
        foreach (var side in Sides)
            if (IsAllowed(side, estimate))
                return side;
        throw new InvalidDataException("彩码边长不能大于256");
    }

    // A side that isn't a power of two must be larger than the estimate; an equal one isn't enough.
    private static bool IsAllowed(int side, int estimate) => int.IsPow2(side) ? side >= estimate : side > estimate;

    private static Texture Draw(byte[] cells, int side)
    {
        var width = side + 2 * Margin;
        var pixels = new byte[width * width * 4];
        pixels.AsSpan().Fill(255);
        for (var cell = 0; cell < cells.Length; cell++)
            Colors[cells[cell]].CopyTo(pixels, ((Margin + cell / side) * width + Margin + cell % side) * 4);
        return new Texture(width, width, pixels, "CQR") { IsNearest = true };
    }

    private static void EchoCode(byte[] bytes, int side, int end, int count, List<List<byte>> levels)
    {
        if (!echoOn)
            return;
        var groups = (bytes.Length + 2) / 3;
        Echo($"没有使用海明码，裸码体积={bytes.Length}");
        if (bytes.Length <= 99)
            Echo(string.Concat(bytes.Select(one => $"{one:X2} ")));
        Echo($"预估码数={12 * groups + 3}+8      其中有效码数={8 * groups}");
        Echo($"生成位图原始尺寸={side}x{side} = {side * side - 8}+8");
        Echo($"循环校验共执行{levels.Count}轮次");
        Echo($"结束符位置：{end}({Margin + end % side}:{Margin + end / side})");
        Echo($"allData(容纳8进像素数据)长度={count}   {string.Concat(levels.Select(level => $"{level.Count} "))}");
    }

    private static void Echo(string text)
    {
        if (echoOn)
            Log.Info(text);
    }
}
