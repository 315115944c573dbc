namespace as3.flash.utils;

/// <summary>A read past the end.</summary>
public class EOFException(string message) : Exception(message);
