public partial class ActionData
{
    /// <summary>Stores a copy of the played card.</summary>
    public void SetCard(Card? played)
    {
        if (played is null)
            return;
        Release(card);
        card = CopyOf(played);
    }

    /// <summary>Stores a copy of the card that caused the action.</summary>
    public void SetSourceCard(Card? source)
    {
        if (source is null)
            return;
        Release(sourceCard);
        sourceCard = CopyOf(source);
    }

    /// <summary>Converts a position on the canvas to world coordinates.</summary>
    public void SetCardViewPos(Vector3 position)
    {
        if (Partner.ManagerOrNone<CameraManager>() is not { MainCamera: { } main, UICamera: { } ui })
            return;
        var screen = ui.WorldToScreen(position);
        var world = main.ScreenToWorld(new(screen.x, screen.y, -main.Owner.Position.z));
        cardViewPos = new Vector2(world.x, world.y);
    }

    // The card in battle may have got another behaviour since.
    private static Card? CopyOf(Card source) => Cards?.CloneWith(source.cardProperty, source)?.card;

    // During a scene change, the card factory recycles its cards itself.
    private static Card? Release(Card? copy)
    {
        if (copy is not null && !CBus.Instance.IsDestroying)
        {
            copy.cardProperty?.Recycle();
            copy.Recycle();
        }
        return null;
    }
}
