/// <summary>Lets hits on its holder be added up. The holder does that itself.</summary>
public class BuffRecordGetHitDamage(BuffRecordGetHitDamageCA ca) : BuffSustain(ca, "RecordGetDamage");
