/// <summary>A reference to a pooled product that becomes empty once the product is recycled, even if the object is in use again.</summary>
internal readonly struct Held<T>(T? product) where T : Product
{
    private readonly int _produceFrame = product?.produceFrame ?? 0;
    private readonly int _produceIndex = product?.produceIndex ?? 0;

    /// <summary>The product, or none if it was recycled since.</summary>
    public T? Product => product is { isRecycled: false } && product.produceFrame == _produceFrame && product.produceIndex == _produceIndex ? product : null;

    public void Recycle() => Product?.Recycle();
}
