/// <summary>Remembers a pooled product for the one use that it is in: once it has gone back, nobody is held, whoever uses it then.</summary>
internal readonly struct Held<T>(T? product) where T : Product
{
    private readonly int _produceFrame = product?.produceFrame ?? 0;
    private readonly int _produceIndex = product?.produceIndex ?? 0;

    /// <summary>The product while it is still in that use, or none.</summary>
    public T? Product => product is { isRecycled: false } && product.produceFrame == _produceFrame && product.produceIndex == _produceIndex ? product : null;

    public void Recycle() => Product?.Recycle();
}
