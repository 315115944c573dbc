/// <summary>The records of: home chat content.</summary>
public class HomeChatContentFactory : FactoryBase;
