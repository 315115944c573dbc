/// <summary>Hits are split among all of a side who hold this.</summary>
public class BuffInjureToShare(BuffInjureToShareCA ca) : BuffSustain(ca, "InjureToShare");
