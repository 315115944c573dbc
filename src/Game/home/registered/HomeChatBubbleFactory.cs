/// <summary>The records of speech bubbles.</summary>
public class HomeChatBubbleFactory : FactoryBase;
