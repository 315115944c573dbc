/// <summary>The records of: home chat bubble.</summary>
public class HomeChatBubbleFactory : FactoryBase;
