/// <summary>Plays a copy of the card that the action targets, at no cost.</summary>
public class BuffShadowCard(BuffShadowCardCA ca) : BuffBase(ca)
{
    public override int OnStart(IBuffSystem target)
    {
        base.OnStart(target);
        if (snapshot!.targetCard is { isShadowCard: false, skillCA: { } skill, cardProperty: { } played } model)
            CreateAndUseShadowCard(model, skill, played);
        return 0;
    }

    private static void CreateAndUseShadowCard(Card model, SkillActiveCA skill, CardProperty played)
    {
        var factory = Partner.Factory<CardFactory>();
        if (factory.ProduceCard(skill, model.owner) is not { } copy)
            return;
        copy.isShadowCard = true;
        var held = factory.ProduceCardProperty(copy);
        held.property.Clone(played.property);
        copy.Use(model.target, model.targetXSN, model.targetZSN, true);
        held.Recycle();
    }
}

/// <summary>The record of a card that is played again.</summary>
public class BuffShadowCardCA : BuffBaseCA;
