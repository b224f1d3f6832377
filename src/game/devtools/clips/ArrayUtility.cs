/*
 * Copies part of an array into a new one, by range or by chosen indices.
 */
namespace VisualEngine;

public static class ArrayUtility
{
    public static T[] RangeSubset<T>(T[] array, int startIndex, int length) => array[startIndex..(startIndex + length)];

    public static T[] Subset<T>(T[] array, params int[] indices) => Array.ConvertAll(indices, index => array[index]);
}
