/// <summary>Registered for: notice.</summary>
public class NoticeManager : ManagerBase;
