/// <summary>Several who do something together.</summary>
public class HomeGroup;
