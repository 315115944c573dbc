namespace KX.Base.Helper;

public static partial class SGen
{
    /// <summary>A pooled string builder; taking the final text returns it to the pool.</summary>
    public sealed class Builder : IDisposable
    {
        internal Builder(int id) => this.id = id;

        public int id { get; set; }

        public StringBuilder? sb => BuilderInUse.GetValueOrDefault(id);

        public int Length => sb?.Length ?? 0;

        public Builder this[object? value] => Append(value);
        public Builder this[char[]? characters] => Append(characters);

        /// <summary>Returns the text, and the string builder to the pool.</summary>
        public string? End => GetStringAndRelease();

        public override string? ToString() => sb?.ToString();

        public string? Get(int startIndex, int length) => sb?.ToString(startIndex, length);

        public string? GetStringAndRelease()
        {
            var text = ToString();
            if (text is not null)
                RecycleSelf();
            return text;
        }

        /// <summary>Returns the text and clears the builder.</summary>
        public string? Clear()
        {
            var text = ToString();
            sb?.Clear();
            return text;
        }

        public int EnsureCapacity(int capacity) => sb?.EnsureCapacity(capacity) ?? -1;

        public void RecycleSelf()
        {
            if (sb is null)
                return;
            CollectBuilder(id);
            id = -1;
        }

        public void Dispose() => RecycleSelf();

        public Builder Append(object? value) => Chained(sb?.Append(as3.TextForm.OrNull(value)));
        public Builder Append(char[]? value) => Chained(sb?.Append(value));
        public Builder Append(char value, int repeatCount) => Chained(sb?.Append(value, repeatCount));
        public Builder Append(string? value, int startIndex, int count) => Chained(sb?.Append(value, startIndex, count));
        public Builder Append(char[]? value, int startIndex, int charCount) => Chained(sb?.Append(value, startIndex, charCount));

        // Scripts find an overload by the number of its arguments.
        public Builder AppendFormat(string format, object? a) => AppendFormat(format, [a]);
        public Builder AppendFormat(string format, object? a, object? b) => AppendFormat(format, [a, b]);
        public Builder AppendFormat(string format, object? a, object? b, object? c) => AppendFormat(format, [a, b, c]);
        public Builder AppendFormat(string format, params object?[] values) => Append(as3.mx.utils.StringUtil.substitute(format, values));

        public Builder AppendFormat(IFormatProvider? provider, string format, params object?[] values) =>
            Chained(sb?.AppendFormat(provider, format, values));

        public Builder AppendLine() => Chained(sb?.AppendLine());
        public Builder AppendLine(string? value) => Chained(sb?.AppendLine(value));

        public Builder Insert(int index, object? value) => Chained(sb?.Insert(index, as3.TextForm.OrNull(value)));
        public Builder Insert(int index, char[]? value) => Chained(sb?.Insert(index, value));
        public Builder Insert(int index, string? value, int count) => Chained(sb?.Insert(index, value, count));

        public Builder Insert(int index, char[]? value, int startIndex, int charCount) =>
            Chained(sb?.Insert(index, value, startIndex, charCount));

        public Builder Replace(string oldValue, string? newValue) => Chained(sb?.Replace(oldValue, newValue));
        public Builder Replace(char oldChar, char newChar) => Chained(sb?.Replace(oldChar, newChar));

        public Builder Replace(string oldValue, string? newValue, int startIndex, int count) =>
            Chained(sb?.Replace(oldValue, newValue, startIndex, count));

        public Builder Replace(char oldChar, char newChar, int startIndex, int count) =>
            Chained(sb?.Replace(oldChar, newChar, startIndex, count));

        public Builder Remove(int startIndex, int length) => Chained(sb?.Remove(startIndex, length));

        public Builder CopyTo(int sourceIndex, char[] destination, int destinationIndex, int count)
        {
            sb?.CopyTo(sourceIndex, destination, destinationIndex, count);
            return this;
        }

        // After its return to the pool, all calls are no-ops.
        private Builder Chained(StringBuilder? _) => this;
    }
}
