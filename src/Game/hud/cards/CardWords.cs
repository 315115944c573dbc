/// <summary>The texts of a card in the hand: its name, what it does and its owner, with the sign of its colour.</summary>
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
        // A pooled object may be another card by now, so its frame of creation is compared, too.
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
