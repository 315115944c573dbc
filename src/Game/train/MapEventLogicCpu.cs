/// <summary>Answers scripts of the world map. So far it knows what every run of logic knows.</summary>
public class MapEventLogicCpu : LogicCpu;
