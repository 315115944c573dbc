/// <summary>The record of cards that go together.</summary>
public class BuffCombineCardBaseCA : BuffSustainCA;
