/// <summary>What a card of the hand says beside its pictures: its name, what it does, the sign of its colour, who leads.</summary>
internal sealed class CardWords(SceneObject face)
{
    private readonly Label? _name = face.Find("Txt_Name")?.Get<Label>();
    private readonly Label? _words = face.Find("Txt_Words")?.Get<Label>();
    private readonly Label? _owner = face.Find("Txt_Owner")?.Get<Label>();
    private readonly Image? _sign = face.Find("Img_Sign")?.Get<Image>();
    private readonly Image? _frame = face.Find("Img_Frame")?.Get<Image>();
    private CardProperty? _shown;
    private int _shownFrame;

    public void Show(CardProperty property)
    {
        // A pooled card may come back as another one.
        if (_shown == property && _shownFrame == property.produceFrame)
            return;
        (_shown, _shownFrame) = (property, property.produceFrame);
        var card = property.card!;
        if (_name is not null)
            _name.Text = property.GetCardName();
        if (_words is not null)
            _words.Text = property.GetCardDes();
        if (_owner is not null)
            _owner.Text = (card.owner?.ca as PlayerCA)?.EnglishName ?? "";
        Colour(_sign, "cards/sign_", card);
        Colour(_frame, "battle/card_", card);
    }

    private static void Colour(Image? image, string path, Card card)
    {
        if (image is not null)
            image.Sprite = Partner.Manager<ResManager>().GetRes<Sprite>(path + card.ca.color.ToLowerInvariant());
    }
}
