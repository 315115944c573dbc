/// <summary>The records of: notice.</summary>
public class NoticeFactory : FactoryBase;
