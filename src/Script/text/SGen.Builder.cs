namespace KX.Base.Helper;

public static partial class SGen
{
    /// <summary>A borrowed text buffer; taking the text out gives it back.</summary>
    public sealed class Builder : IDisposable
    {
        internal Builder(int id) => this.id = id;

        public int id { get; set; }

        public StringBuilder? sb => id >= 0 && builderInUse.TryGetValue(id, out var buffer) ? buffer : null;

        public int Length => sb?.Length ?? 0;

        public Builder this[object? value] => Append(value);

        /// <summary>The text; the builder is used up then.</summary>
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

        /// <summary>The text; the builder starts anew.</summary>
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

        public Builder Append(object? value) => With(buffer => buffer.Append(CultureInfo.InvariantCulture, $"{value}"));
        public Builder Append(char[]? value) => With(buffer => buffer.Append(value));
        public Builder Append(char value, int repeatCount) => With(buffer => buffer.Append(value, repeatCount));
        public Builder Append(string? value, int startIndex, int count) => With(buffer => buffer.Append(value, startIndex, count));
        public Builder Append(char[]? value, int startIndex, int charCount) => With(buffer => buffer.Append(value, startIndex, charCount));

        public Builder AppendFormat(string format, params object?[] values) => AppendFormat(CultureInfo.InvariantCulture, format, values);

        public Builder AppendFormat(IFormatProvider? provider, string format, params object?[] values) =>
            With(buffer => buffer.AppendFormat(provider, format, values));

        public Builder AppendLine() => With(buffer => buffer.AppendLine());
        public Builder AppendLine(string? value) => With(buffer => buffer.AppendLine(value));

        public Builder Insert(int index, object? value) => With(buffer => buffer.Insert(index, as3.TextForm.OrNull(value)));
        public Builder Insert(int index, char[]? value) => With(buffer => buffer.Insert(index, value));
        public Builder Insert(int index, string? value, int count) => With(buffer => buffer.Insert(index, value, count));

        public Builder Insert(int index, char[]? value, int startIndex, int charCount) =>
            With(buffer => buffer.Insert(index, value, startIndex, charCount));

        public Builder Replace(string oldValue, string? newValue) => With(buffer => buffer.Replace(oldValue, newValue));
        public Builder Replace(char oldChar, char newChar) => With(buffer => buffer.Replace(oldChar, newChar));

        public Builder Replace(string oldValue, string? newValue, int startIndex, int count) =>
            With(buffer => buffer.Replace(oldValue, newValue, startIndex, count));

        public Builder Replace(char oldChar, char newChar, int startIndex, int count) =>
            With(buffer => buffer.Replace(oldChar, newChar, startIndex, count));

        public Builder Remove(int startIndex, int length) => With(buffer => buffer.Remove(startIndex, length));

        public Builder CopyTo(int sourceIndex, char[] destination, int destinationIndex, int count) =>
            With(buffer => buffer.CopyTo(sourceIndex, destination, destinationIndex, count));

        private Builder With(Action<StringBuilder> change)
        {
            if (sb is { } buffer)
                change(buffer);
            return this;
        }
    }
}
