using System.Text.Json;

/// <summary>Writes the cards of a side.</summary>
internal sealed class CardFrameWriter
{
    public void Write(Utf8JsonWriter json, CardSystem cards)
    {
        json.WriteStartObject("cards");
        json.WriteNumber("handCardsCount", cards.hand.count);
        json.WriteNumber("graveCardsCount", cards.graveyard.count);
        json.WriteNumber("deckCardsCount", cards.deck.count);
        Pile(json, "handCards", cards.hand);
        Pile(json, "deckCards", cards.deck);
        Pile(json, "graveCards", cards.graveyard);
        json.WriteEndObject();
    }

    private static void Pile(Utf8JsonWriter json, string name, LinkHead<CardProperty> pile)
    {
        json.WriteStartArray(name);
        for (var node = pile.first; node is not null; node = node.next)
            Card(json, node.item!);
        json.WriteEndArray();
    }

    private static void Card(Utf8JsonWriter json, CardProperty held)
    {
        var owner = held.card?.owner;
        var controller = owner?.controller as CardController;
        json.WriteStartObject();
        json.WriteNumber("cd", controller?.CardCDFrame ?? 0);
        json.WriteNumber("cdMax", controller?.CardCDFrameTotal ?? 0);
        json.WriteNumber("sid", held.sid);
        json.WriteNumber("caid", held.card?.ca.id ?? 0);
        json.WriteNumber("ownerID", owner?.ca.id ?? 0);
        json.WriteNumber("ownerSID", owner?.sid ?? 0);
        // The editor takes the cost from the values below.
        json.WriteNumber("cost", 0);
        json.WriteString("des", held.GetCardDes());
        BattleFrameState.Buffs(json, held.buffSystem);
        json.WriteStartObject("property");
        foreach (var (name, value) in held.property.propertyDic)
            Value(json, name, value.baseNumber_SN, value.basePercent_SN);
        Value(json, "Cost", held.GetCostSN(true), SafeMath.safeNumberTime);
        json.WriteEndObject();
        json.WriteEndObject();
    }

    private static void Value(Utf8JsonWriter json, string name, long numberSN, long percentSN)
    {
        json.WriteStartObject(name);
        json.WriteNumber(name, numberSN);
        json.WriteNumber("baseNumber_SN", numberSN);
        json.WriteNumber("basePercent_SN", percentSN);
        json.WriteEndObject();
    }
}
