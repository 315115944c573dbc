/// <summary>The records of what is said in the coaches.</summary>
public class HomeChatContentFactory : FactoryBase;
