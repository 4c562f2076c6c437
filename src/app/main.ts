import '../generated/views';
